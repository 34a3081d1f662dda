import { randomInt } from 'node:crypto';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { customerWithNumber } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import { sendSms } from '../phoneLine.ts';
import { remembered } from '../remembered.ts';

interface SentCode {
  code: string;
  sentOn: number;
}

const minute = 60_000;
/** For how long a code counts, before it is typed and after. */
export const lifetime = 10 * minute;
const block = 30 * minute;
const mistakesAllowed = 5;

const codes = remembered<Record<string, SentCode>>('codes', () => ({}));
/** How many wrong codes were typed since the last right one. Another SMS does not begin the count anew. */
const mistakes = remembered<Record<string, number>>('mistakes', () => ({}));
const blockedUntil = remembered<Record<string, number>>('blockedUntil', () => ({}));

/** For how many minutes the number stays blocked; 0 when it is not. */
export const minutesBlocked = (phoneNumber: string): number =>
  Math.max(0, Math.ceil(((blockedUntil.value[phoneNumber] ?? 0) - Date.now()) / minute));

/** Sends a new code by SMS. The one before no longer counts. */
export function sendCode(phoneNumber: string): void {
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes.value[phoneNumber] = { code, sentOn: Date.now() };
  const language = languageOf(customerWithNumber(phoneNumber)?.locale ?? 'pl-PL');
  sendSms(
    phoneNumber,
    inLanguage(language, [`Kod do aplikacji Zivrana: ${code}`, `Your code for the Zivrana app: ${code}`]),
  );
}

/** Whether it is the code that was sent last, which counts once. Too many wrong ones block the number for a while. */
export function takeCode(phoneNumber: string, code: string): boolean {
  const sent = codes.value[phoneNumber];
  if (!sent || minutesBlocked(phoneNumber)) return false;
  if (code === sent.code) {
    // An older code of this number does not count as a wrong guess.
    const isInTime = Date.now() < sent.sentOn + lifetime;
    if (isInTime) delete mistakes.value[phoneNumber];
    delete codes.value[phoneNumber];
    return isInTime;
  }
  mistakes.value[phoneNumber] = (mistakes.value[phoneNumber] ?? 0) + 1;
  if (mistakes.value[phoneNumber] < mistakesAllowed) return false;
  delete mistakes.value[phoneNumber];
  delete codes.value[phoneNumber];
  blockedUntil.value[phoneNumber] = Date.now() + block;
  return false;
}
