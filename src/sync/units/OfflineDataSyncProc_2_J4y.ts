import { boolean, dateTime, integer, list } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalJ4yRec } from '../../store/offers/LocalJ4y.ts';

export const ServerDataSync_2_J4y = serverCall('Zivrana_Sync/ActionServerDataSync_2_J4y', {
  version: 'uyHcma8qEmTiKse7muMRMA',
  inputs: { J4yCacheRefresh: dateTime() },
  outputs: { J4y: list(LocalJ4yRec), IsProduction: boolean(), SyncValidityJ4y: integer() },
});
