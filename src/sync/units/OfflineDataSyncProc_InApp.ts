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
import { readReceipts, saveNotifications } from '../rows/readReceipts.ts';

export const ServerDataSync_InApp = serverCall('Zivrana_Sync/ActionServerDataSync_InApp', {
  version: 'LpcRW7DWFaIkKahMNX206Q',
  inputs: { Notifications_CallbackList: list(Notification_Sync_CallbackRec) },
  outputs: { FeatureToggleConfig: text(), NotificationList: list(Notification_SyncRec) },
});

const OfflineDataSync_InApp = syncUnit({
  timedAs: MainSyncUnit.InApp,
  async ask() {
    const Notifications_CallbackList = await readReceipts();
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

/**
 * Before a logout deletes the notifications: else they would be unread after the next sign-in. A run that is under way
 * may not have the last ones, so this does not leave it to that.
 */
export async function tellWhatWasRead(): Promise<void> {
  if ((await readReceipts()).length) await OfflineDataSync_InApp();
}
