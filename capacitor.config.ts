import type { CapacitorConfig } from '@capacitor/cli';

const config: CapacitorConfig = {
  appId: 'com.zivrana.app',
  appName: 'Zivrana',
  webDir: 'dist',
  android: { path: 'platforms/android' },
  ios: { path: 'platforms/ios' },
  plugins: {
    // The shell makes the calls itself, and keeps the session's cookie across starts.
    CapacitorHttp: { enabled: true },
    CapacitorCookies: { enabled: true },
  },
};

export default config;
