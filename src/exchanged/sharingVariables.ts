/*
 * Declares the shared variable Username, a text kept as the customer's own.
 */
import { clientVariables, ofCustomer } from '../runtime/values/clientVariables.ts';
import { text } from '../runtime/values/fields.ts';

export const { Username } = clientVariables('VQM_Share_MCW', { Username: ofCustomer(text()) });
