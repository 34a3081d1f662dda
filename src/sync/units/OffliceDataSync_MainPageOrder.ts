import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { integer, list } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { mainPageOrderText, Set_Client_MainPageOrder } from '../Set_Client_MainPageOrder.ts';
import { syncUnit } from '../syncUnit.ts';

export const ServerDataSync_MainPageOrder = serverCall('Zivrana_Sync/ActionServerDataSync_MainPageOrder', {
  version: 'WPgYG0uBhEkB73HVobp4KQ',
  outputs: { Result: list(MainPageOrderStrRec), SyncValidityMainPageOrder: integer(7200) },
});

export const OffliceDataSync_MainPageOrder = syncUnit({
  ask: () => ServerDataSync_MainPageOrder(),
  write: async ({ Result }) => Set_Client_MainPageOrder(mainPageOrderText(Result)),
});
