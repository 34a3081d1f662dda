import { sentMessages } from '../backend/phoneLine.ts';

/** The code in the latest SMS to a number; empty when none has come. */
export function codeSentTo(phoneNumber: string): string {
  const sms = sentMessages().findLast((message) => message.kind === 'sms' && message.number === phoneNumber);
  return sms?.kind === 'sms' ? (/\d{6}/.exec(sms.text)?.[0] ?? '') : '';
}
