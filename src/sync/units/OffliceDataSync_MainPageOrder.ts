import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { integer, list } from '../../runtime/values/fields.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { Set_Client_MainPageOrder } from '../rows/Set_Client_MainPageOrder.ts';

export const ServerDataSync_MainPageOrder = serverCall('Zivrana_Sync/ActionServerDataSync_MainPageOrder', {
  outputs: { Result: list(MainPageOrderStrRec), SyncValidityMainPageOrder: integer(7200) },
});

export const OffliceDataSync_MainPageOrder = syncUnit({
  validity: 'SyncValidityMainPageOrder',
  ask: () => ServerDataSync_MainPageOrder(),
  write: async ({ Result }) => Set_Client_MainPageOrder(Result),
});
