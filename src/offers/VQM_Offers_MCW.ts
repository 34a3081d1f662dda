import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { dateTime, text } from '../runtime/values/fields.ts';

/** What the offers keep on the phone beside their tables. */
export const VQM_Offers_MCW = clientVariables('VQM_Offers_MCW', {
  /** The offers that may interest the customer, as they were shown last, and since when. */
  QormJson: ofCustomer(text()),
  QormJsonCreateDate: ofCustomer(dateTime()),
});
