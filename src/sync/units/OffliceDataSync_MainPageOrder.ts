import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { integer, list } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';

export const ServerDataSync_MainPageOrder = serverCall('Zivrana_Sync/ActionServerDataSync_MainPageOrder', {
  version: 'WPgYG0uBhEkB73HVobp4KQ',
  outputs: { Result: list(MainPageOrderStrRec), SyncValidityMainPageOrder: integer(7200) },
});
