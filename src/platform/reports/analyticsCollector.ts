import { facility } from '../facility.ts';

/** Counts what shoppers do in the app. */
export interface AnalyticsCollector {
  setEnabled(isOn: boolean): Promise<void>;
  setUserId(userId: string): Promise<void>;
  logEvent(name: string, parameters: Record<string, string>): Promise<void>;
}

export const analyticsCollector = facility<AnalyticsCollector>('AnalyticsCollector');
