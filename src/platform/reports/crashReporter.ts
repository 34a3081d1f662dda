import type { FirebaseCrashlyticsPlugin } from '@capacitor-firebase/crashlytics';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

/** Tells the app's makers about failures on shoppers' phones. */
export interface CrashReporter {
  setEnabled(isOn: boolean): Promise<void>;
  setUserId(userId: string): Promise<void>;
  logError(text: string): Promise<void>;
}

export const crashReporter = facility<CrashReporter>('CrashReporter', {
  native: fromPlugin('FirebaseCrashlytics', (plugin: FirebaseCrashlyticsPlugin) => ({
    setEnabled: (enabled) => plugin.setEnabled({ enabled }),
    setUserId: (userId) => plugin.setUserId({ userId }),
    logError: (message) => plugin.recordException({ message }),
  })),
});
