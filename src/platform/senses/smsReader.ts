import { facility } from '../facility.ts';

export interface SmsReading {
  success: boolean;
  /** Taken out of the message already. */
  code: string;
  /** Why there is none. */
  error: { code: string; message: string };
}

/** Reads the code out of an incoming SMS by itself. */
export interface SmsReader {
  /** Ends once: with a code, or without one when none came or the signal was given. */
  listen(left: AbortSignal): Promise<SmsReading>;
}

export const smsReader = facility<SmsReader>('SmsReader');
