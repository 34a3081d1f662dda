import { OfferAdd, OfferReturn } from '../../phoneData/customer/cardNumberCipher.ts';
import { clientVariables, ofPhone } from '../../runtime/values/clientVariables.ts';
import { addSeconds, noDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime, longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';

/**
 * Where the shopper is with signing in. Phones close apps while their owners read an SMS, and connections
 * break: nobody should have to type the number again, or wait for another code.
 */
export const signInAttempt = clientVariables('SignInAttempt', {
  PhoneNumber: ofPhone(phoneNumber()),
  CodeSentTo: ofPhone(phoneNumber()),
  CodeSentOn: ofPhone(dateTime()),
  /** The code that the back end has accepted, enciphered. */
  AcceptedCode: ofPhone(text()),
  /** The number whose account is being made here, or was: its owner has not been shown around yet. */
  Newcomer: ofPhone(phoneNumber()),
  /** The store that was chosen for that account. */
  NewcomersStoreId: ofPhone(longInteger()),
});

const { PhoneNumber, CodeSentTo, CodeSentOn, AcceptedCode, Newcomer, NewcomersStoreId } = signInAttempt;

const secondsThatACodeLasts = 10 * 60;

/** Whether a code for the number is on its way, lies in front of the shopper, or was accepted already. */
export const hasCode = (number: string) =>
  number !== '' &&
  number === CodeSentTo.peek() &&
  now() < addSeconds(CodeSentOn.peek(), secondsThatACodeLasts);

/** A code is on its way to the number. Gives back what is to be done when it turns out that none is. */
export function noteSentCode(number: string): () => void {
  const former = [CodeSentTo.peek(), CodeSentOn.peek()] as const;
  PhoneNumber.value = number;
  CodeSentTo.value = number;
  CodeSentOn.value = now();
  AcceptedCode.value = '';
  return () => {
    [CodeSentTo.value, CodeSentOn.value] = former;
  };
}

export async function keepAcceptedCode(code: string): Promise<void> {
  const enciphered = await OfferAdd(code);
  if (hasCode(PhoneNumber.peek())) AcceptedCode.value = enciphered;
}

/** The accepted code; empty while there is none. */
export const acceptedCode = async () => (AcceptedCode.peek() ? OfferReturn(AcceptedCode.peek()) : '');

/** From here on it takes another code. */
export function forgetCode(): void {
  CodeSentTo.value = '';
  CodeSentOn.value = noDateTime;
  AcceptedCode.value = '';
}

export function forgetAttempt(): void {
  forgetCode();
  PhoneNumber.value = '';
  Newcomer.value = '';
  NewcomersStoreId.value = 0;
}
