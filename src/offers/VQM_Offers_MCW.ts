import { clientVariables, customers } from '../runtime/clientVariables.ts';
import { dateTime, text } from '../runtime/fields.ts';

/** What the offers keep on the phone beside their tables. */
export const VQM_Offers_MCW = clientVariables('VQM_Offers_MCW', {
  /** The offers that may interest the customer, as they were shown last, and since when. */
  QormJson: customers(text()),
  QormJsonCreateDate: customers(dateTime()),
});
