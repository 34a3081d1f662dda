import { effect, signal } from '@preact/signals';
import { DataActionGetSiteProperty } from '../src/onboarding/phone/phoneCalls.ts';
import type { Captcha } from '../src/platform/captcha.ts';
import type { SmsReader, SmsReading } from '../src/platform/senses/smsReader.ts';

/** Whether the phone reads codes out of SMS by itself. */
export const readsCodes = signal(false);
/** Whether the back end asks for a captcha before it sends a code. */
export const asksForCaptcha = signal(false);

/** The latest SMS, until the app has read the code in it. */
export const unreadSms = signal('');

const reading = (code: string, error = ''): SmsReading => ({
  success: code !== '',
  code,
  error: { code: error, message: '' },
});

export const smsReader: SmsReader = {
  listen: (left) =>
    new Promise((resolve) => {
      const stop = effect(() => {
        const code = /\b\d{6}\b/.exec(unreadSms.value)?.[0];
        if (!code) return;
        unreadSms.value = '';
        resolve(reading(code));
      });
      left.addEventListener('abort', () => {
        stop();
        resolve(reading('', 'LEFT'));
      });
    }),
};

export const captcha: Captcha = {
  notice: 'A simulated captcha protects this form. <a href="https://example.com/terms">Terms</a>',
  execute: async () => crypto.randomUUID(),
};

export async function askForCaptcha(isOn: boolean): Promise<void> {
  const { path } = DataActionGetSiteProperty;
  const answer = { user: 0, outputs: { Enable: true, CheckboxSiteKey: 'simulated' } };
  const body = JSON.stringify(isOn ? { path, answer } : { path });
  await fetch('/back-end/switches', { method: 'POST', body });
  asksForCaptcha.value = isOn;
}
