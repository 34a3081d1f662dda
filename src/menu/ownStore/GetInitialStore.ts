import { serverCall } from '../../runtime/calls/serverCall.ts';
import { longInteger, text } from '../../runtime/values/fields.ts';

/** Where the store is with which the choice of a store was opened. */
export const GetInitialStore = serverCall('Zivrana/MenuScreens/StoreMap/ActionGetInitialStore', {
  version: 'Rw3cHy9Nf6pJx1sLd8KmUg',
  inputs: { StoreId: longInteger() },
  outputs: { City: text(), Street: text() },
});
