import { OfferAdd, OfferReturn } from './cardNumberCipher.ts';
import { GetLocalCustomer } from './LocalCustomer.ts';

const plainNumber = /^[0-9]{1,13}$/;

/** A card number as it is stored. What a caller read from the row goes back unchanged. */
export async function storedCardNumber(CardNumber: string): Promise<string> {
  return plainNumber.test(CardNumber) ? OfferAdd(CardNumber) : CardNumber;
}

/** The card numbers of the customer and of the household's host in plain digits; empty where there is none. */
export async function LocalCardNumber_Get() {
  const customer = await GetLocalCustomer();
  return {
    CustomerCardNumber: await OfferReturn(customer?.CardNumber ?? ''),
    HostCardNumber: await OfferReturn(customer?.HostCardNumber ?? ''),
  };
}
