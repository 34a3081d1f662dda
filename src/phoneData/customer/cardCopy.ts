import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { boolean, text } from '../../runtime/values/fields.ts';
import { Zivrana } from '../Zivrana.ts';
import type { LocalCustomerRec } from './LocalCustomer.ts';

/**
 * What the card needs of the customer's row, readable from the first moment: at the till nobody waits for the
 * database. The numbers are enciphered as they are in the row.
 */
export const cardCopy = clientVariables('Card', {
  CardNumber: ofCustomer(text()),
  HostCardNumber: ofCustomer(text()),
  IsBlikFullSetUp: ofCustomer(boolean()),
  IsBlikPaymentOn: ofCustomer(boolean()),
});

/** Follows every change of the row. */
export function keepCardCopy(customer: LocalCustomerRec): void {
  // The till would read the number from before.
  if (customer.CardNumber !== cardCopy.CardNumber.peek()) Zivrana.QRImage.value = '';
  cardCopy.CardNumber.value = customer.CardNumber;
  cardCopy.HostCardNumber.value = customer.HostCardNumber;
  cardCopy.IsBlikFullSetUp.value = customer.IsBlikFullSetUp;
  cardCopy.IsBlikPaymentOn.value = customer.IsBlikPaymentOn;
}
