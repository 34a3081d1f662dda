import { cardCopy } from './cardCopy.ts';
import { OfferAdd, OfferReturn } from './cardNumberCipher.ts';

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
