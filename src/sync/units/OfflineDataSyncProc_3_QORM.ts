import { dateTime, integer, list, optional } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalQormRec } from '../../store/offers/LocalQorm.ts';

export const ServerDataSync_3_QORM = serverCall('Zivrana_Sync/ActionServerDataSync_3_QORM', {
  version: 'ma+V/oM53P9hca7IgQIgGw',
  inputs: { QormCacheRefresh: dateTime() },
  outputs: { Qorm: optional(list(LocalQormRec)), SyncValidityQorm: integer() },
});
