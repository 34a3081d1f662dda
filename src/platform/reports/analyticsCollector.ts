import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

/** Counts what shoppers do in the app. */
export interface AnalyticsCollector {
  setEnabled(isOn: boolean): Promise<void>;
  setUserId(userId: string): Promise<void>;
  logEvent(name: string, parameters: Record<string, string>): Promise<void>;
}

export const analyticsCollector = facility<AnalyticsCollector>('AnalyticsCollector', {
  native: fromPlugin('FirebaseAnalytics', (plugin: FirebaseAnalyticsPlugin) => ({
    setEnabled: (enabled) => plugin.setEnabled({ enabled }),
    setUserId: (userId) => plugin.setUserId({ userId }),
    logEvent: (name, params) => plugin.logEvent({ name, params }),
  })),
});
