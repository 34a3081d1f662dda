import { existsSync } from 'node:fs';
import type { CapacitorConfig } from '@capacitor/cli';
import packageFile from './package.json' with { type: 'json' };

/** They end the app at its start when the file of their project is not packaged. */
const services = ['analytics', 'crashlytics', 'messaging', 'performance'].map(
  (name) => `@capacitor-firebase/${name}`,
);

const pluginsWith = (serviceFile: string) =>
  Object.keys(packageFile.dependencies).filter((name) => existsSync(serviceFile) || !services.includes(name));

const config: CapacitorConfig = {
  appId: 'com.zivrana.app',
  appName: 'Zivrana',
  webDir: 'dist',
  android: {
    path: 'platforms/android',
    includePlugins: pluginsWith('platforms/android/app/google-services.json'),
  },
  ios: {
    path: 'platforms/ios',
    includePlugins: pluginsWith('platforms/ios/App/App/GoogleService-Info.plist'),
  },
  experimental: {
    ios: {
      spm: {
        swiftToolsVersion: '6.1',
        // Counting taps needs no identifier that advertisers know a phone by.
        packageTraits: { '@capacitor-firebase/analytics': ['AnalyticsWithoutAdIdSupport'] },
        // Their folders are named like packages of the services themselves, which Xcode would mix up.
        packageOptions: Object.fromEntries(services.map((name) => [name, { symlink: true }])),
      },
    },
  },
  plugins: {
    // The shell makes the calls itself, and keeps the session's cookie across starts.
    CapacitorHttp: { enabled: true },
    CapacitorCookies: { enabled: true },
    // Dark signs, and the page behind them, from the first moment on.
    SystemBars: { style: 'LIGHT', initialViewportFitValueHint: 'cover' },
    // While the app is open, it shows messages itself. An iPhone would show each a second time.
    FirebaseMessaging: { presentationOptions: [] },
  },
};

export default config;
