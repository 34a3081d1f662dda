import { serverCall } from '../../src/runtime/calls/serverCall.ts';
import { longInteger, text } from '../../src/runtime/values/fields.ts';
import { DeeplinkRec } from '../records/deviceRegistryRecords.ts';

/** The domain of the request as the back end sees it. */
export const GetRequestDomain = serverCall('Zivrana/ActionGetRequestDomain', {
  outputs: { Domain: text() },
});

/** Signs out a customer who does not accept the new legal documents. */
export const User_Logout = serverCall('Zivrana/MainFlow/NewForceShowLegalDocuments/ActionUser_Logout', {
  session: 'ends',
});

/** The address that a message's deep link stands for. */
export const GetUrlFromDeeplink = serverCall('CloudMessagesWrapper/ActionGetUrlFromDeeplink', {
  inputs: { Deeplink: DeeplinkRec },
  outputs: { URL: text() },
});

/** Where the store is with which the choice of a store was opened. The app reads that from the customer's row. */
export const GetInitialStore = serverCall('Zivrana/MenuScreens/StoreMap/ActionGetInitialStore', {
  inputs: { StoreId: longInteger() },
  outputs: { City: text(), Street: text() },
});
