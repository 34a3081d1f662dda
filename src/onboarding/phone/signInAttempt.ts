import { clientVariables, ofPhone } from '../../runtime/values/clientVariables.ts';
import { addSeconds, NullDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime, phoneNumber } from '../../runtime/values/fields.ts';

/**
 * Where the shopper is with signing in. Phones close apps while their owners read an SMS, and connections
 * break: nobody should have to type the number again, or wait for another code.
 */
export const signInAttempt = clientVariables('SignInAttempt', {
  PhoneNumber: ofPhone(phoneNumber()),
  CodeSentOn: ofPhone(dateTime()),
});

const secondsToTypeTheCode = 10 * 60;

/** Whether a code is on its way, or lies in front of the shopper. */
export const waitsForCode = () => now() < addSeconds(signInAttempt.CodeSentOn.peek(), secondsToTypeTheCode);

export function codeIsSent(PhoneNumber: string): void {
  signInAttempt.PhoneNumber.value = PhoneNumber;
  signInAttempt.CodeSentOn.value = now();
}

/** From here on it takes another code. */
export function forgetCode(): void {
  signInAttempt.CodeSentOn.value = NullDateTime;
}

export function forgetAttempt(): void {
  forgetCode();
  signInAttempt.PhoneNumber.value = '';
}
