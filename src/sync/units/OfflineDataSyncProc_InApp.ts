import {
  Notification_Sync_CallbackRec,
  Notification_SyncRec,
} from '../../model/notifications/Notification_SyncRec.ts';
import { list, text } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';

export const ServerDataSync_InApp = serverCall('Zivrana_Sync/ActionServerDataSync_InApp', {
  version: 'LpcRW7DWFaIkKahMNX206Q',
  inputs: { Notifications_CallbackList: list(Notification_Sync_CallbackRec) },
  outputs: { FeatureToggleConfig: text(), NotificationList: list(Notification_SyncRec) },
});
