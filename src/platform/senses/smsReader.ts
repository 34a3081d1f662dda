import { facility } from '../facility.ts';
import { fromPlugin } from '../fromPlugin.ts';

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

/** The app's own plugin, in the Android project. */
interface SmsReaderPlugin {
  /** Rejects when no message with this app's mark has come within five minutes, or after `stop`. */
  listen(): Promise<{ message: string }>;
  stop(): Promise<void>;
}

async function reading(message: Promise<string | undefined>): Promise<SmsReading> {
  try {
    const code = /\b\d{6}\b/.exec((await message) ?? '')?.[0] ?? '';
    return { success: code !== '', code, error: { code: code ? '' : 'NO_CODE', message: '' } };
  } catch (failure) {
    const { name, code = name, message: why } = failure as Error & { code?: string };
    return { success: false, code: '', error: { code: String(code), message: why } };
  }
}

const ofThePhone = (plugin: SmsReaderPlugin): SmsReader => ({
  listen: (left) => {
    left.addEventListener('abort', () => void plugin.stop());
    return reading(plugin.listen().then(({ message }) => message));
  },
});

interface ReceivedCode extends Credential {
  code?: string;
}

const ofTheBrowser: SmsReader = {
  listen: (signal) => {
    const asked = { otp: { transport: ['sms'] }, signal } as CredentialRequestOptions;
    return reading(
      navigator.credentials.get(asked).then((received) => (received as ReceivedCode | null)?.code),
    );
  },
};

/** An iPhone has none: its keyboard offers the code by itself. */
export const smsReader = facility<SmsReader>('SmsReader', {
  native: fromPlugin('SmsReader', ofThePhone),
  browser: () => ('OTPCredential' in globalThis ? ofTheBrowser : undefined),
});
