import { ServerDataSync_4_Stores } from '../../src/sync/units/OfflineDataSyncProc_4_Stores.ts';
import { answer } from '../answer.ts';
import { signedIn } from '../sessions.ts';
import { storeRows } from './storeRows.ts';

const day = 86_400;

answer(ServerDataSync_4_Stores, (_, session) => {
  signedIn(session);
  return {
    StoreList: storeRows,
    Domain: 'zivmora.example',
    SyncValidityStores: day,
    DefaultLocation: { Latitude: 52.2297, Longitude: 21.0122 },
  };
});
