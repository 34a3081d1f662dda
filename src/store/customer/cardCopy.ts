import { clientVariables, customers } from '../../runtime/values/clientVariables.ts';
import { boolean, text } from '../../runtime/values/fields.ts';
import { Zivrana } from '../Zivrana.ts';
import type { LocalCustomerRec } from './LocalCustomer.ts';

/**
 * What the card needs of the customer's row, readable from the first moment: at the till nobody waits for the
 * database. The numbers are enciphered as they are in the row.
 */
export const cardCopy = clientVariables('Card', {
  CardNumber: customers(text()),
  HostCardNumber: customers(text()),
  IsBlikFullSetUp: customers(boolean()),
  IsBlikPaymentOn: customers(boolean()),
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
