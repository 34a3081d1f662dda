import { clientVariables, ofCustomer } from '../../src/runtime/values/clientVariables.ts';
import { text } from '../../src/runtime/values/fields.ts';

export const { Username } = clientVariables('VQM_Share_MCW', { Username: ofCustomer(text()) });
