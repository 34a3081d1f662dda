import { cardCopy } from './cardCopy.ts';
import { OfferAdd, OfferReturn } from './cardNumberCipher.ts';
import type { LocalCustomerRec } from './LocalCustomer.ts';

const plainNumber = /^[0-9]{1,13}$/;

/** Enciphers a plain card number, and leaves one that was read from the row as it is. */
export async function storedCardNumber(cardNumber: string): Promise<string> {
  return plainNumber.test(cardNumber) ? OfferAdd(cardNumber) : cardNumber;
}

/** The card numbers of the customer and of the household's host in plain digits; empty where there is none. */
export async function LocalCardNumber_Get() {
  const { CardNumber, HostCardNumber } = cardCopy;
  const numbers = [CardNumber.value, HostCardNumber.value].map(OfferReturn);
  const [own = '', hosts = ''] = await Promise.all(numbers);
  return { CustomerCardNumber: own, HostCardNumber: hosts };
}

/**
 * The customer's row with its card numbers in plain digits, as it goes to the back end: the customer's other phones could
 * not read what this one has enciphered.
 */
export async function readableRow(row: LocalCustomerRec): Promise<LocalCustomerRec> {
  const stored = [row.CardNumber, row.HostCardNumber];
  const numbers = await Promise.all(stored.map(OfferReturn));
  if (stored.some((number, at) => number && !numbers[at])) throw new Error('the card number is unreadable');
  const [CardNumber = '', HostCardNumber = ''] = numbers;
  return { ...row, CardNumber, HostCardNumber };
}
