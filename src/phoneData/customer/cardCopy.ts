import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean, text } from '../../runtime/values/fields.ts';
import { Zivrana } from '../Zivrana.ts';
import type { LocalCustomerRec } from './LocalCustomer.ts';

/**
 * What the card needs of the customer's row. It can be read at once, without waiting for the database. The numbers
 * are enciphered as they are in the row.
 */
export const cardCopy = clientVariables('Card', {
  CardNumber: ofCustomer(text()),
  HostCardNumber: ofCustomer(text()),
  IsBlikFullSetUp: ofCustomer(boolean()),
  IsBlikPaymentOn: ofCustomer(boolean()),
});

/** Brings the copy up to date with the row. */
export function keepCardCopy(customer: LocalCustomerRec): void {
  // The stored code still holds the former number.
  if (customer.CardNumber !== cardCopy.CardNumber.peek()) Zivrana.QRImage.value = '';
  cardCopy.CardNumber.value = customer.CardNumber;
  cardCopy.HostCardNumber.value = customer.HostCardNumber;
  cardCopy.IsBlikFullSetUp.value = customer.IsBlikFullSetUp;
  cardCopy.IsBlikPaymentOn.value = customer.IsBlikPaymentOn;
}
