/*
 * Answers two calls of the complaint form: the customer's own details, and the receipt that a
 * complaint is about. Both take the customer from the session, not from the inputs.
 */
import { CustomerRec } from '../../src/model/customer/customerRecords.ts';
import {
  DataActionGetReceiptProducts,
  ScreenDataSetGetCustomerByIGUID,
} from '../../src/service/form/complaint/formCalls.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import { profileOf } from '../menu/profiles.ts';
import { receiptOf, storeOf } from '../receipts/receiptOf.ts';
import { findPurchase } from '../receipts/shopping.ts';
import { tell } from './tell.ts';

answer(ScreenDataSetGetCustomerByIGUID, (_, session) => {
  const customer = customerOf(session);
  const { id: Id, firstName: FirstName, phoneNumber: PhoneNumber } = customer;
  return {
    List: [{ Customer: CustomerRec({ Id, FirstName, PhoneNumber, Email: profileOf(customer).email }) }],
  };
});

const noReceipt: Both = ['Nie znaleźliśmy tego paragonu.', 'We could not find this receipt.'];

answer(DataActionGetReceiptProducts, (asked, session) => {
  const customer = customerOf(session);
  // Both the id and `IsArchive` must match, so a receipt asked for in the wrong period is not
  // found either. The customer then gets a message in the answer, and no exception is thrown.
  const purchase = findPurchase(customer, asked);
  if (!purchase) return { ErrorMessage: tell(customer, noReceipt) };
  return { ReceiptDetailsDTO: receiptOf(purchase, customer), Store: storeOf(purchase) };
});
