import { facility } from '../facility.ts';

/** Tells the app's makers about failures on shoppers' phones. */
export interface CrashReporter {
  setEnabled(isOn: boolean): Promise<void>;
  setUserId(userId: string): Promise<void>;
  logError(text: string): Promise<void>;
}

export const crashReporter = facility<CrashReporter>('CrashReporter');
