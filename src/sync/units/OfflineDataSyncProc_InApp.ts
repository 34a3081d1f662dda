import { SetFeatureToggleConfigurations } from '../../common/toggles/SetFeatureToggleConfigurations.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import {
  Notification_Sync_CallbackRec,
  Notification_SyncRec,
} from '../../model/notifications/Notification_SyncRec.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { list, text } from '../../runtime/values/fields.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { newlyReadMessages, saveNotifications } from '../rows/newlyReadMessages.ts';

export const ServerDataSync_InApp = serverCall('Zivrana_Sync/ActionServerDataSync_InApp', {
  inputs: { Notifications_CallbackList: list(Notification_Sync_CallbackRec) },
  outputs: { FeatureToggleConfig: text(), NotificationList: list(Notification_SyncRec) },
});

const OfflineDataSync_InApp = syncUnit({
  timedAs: MainSyncUnit.InApp,
  owes: async () => (await newlyReadMessages()).length > 0,
  async ask() {
    const Notifications_CallbackList = await newlyReadMessages();
    return { ...(await ServerDataSync_InApp({ Notifications_CallbackList })), Notifications_CallbackList };
  },
  async write({ Notifications_CallbackList, NotificationList, FeatureToggleConfig }) {
    await saveNotifications(Notifications_CallbackList, NotificationList);
    SetFeatureToggleConfigurations(FeatureToggleConfig);
  },
});

/** In-app notifications, and the feature toggles. */
export const OfflineDataSyncProc_InApp = syncProcedure({
  semaphore: Zivrana.IsSemaphoreInApp,
  run: OfflineDataSync_InApp,
});
