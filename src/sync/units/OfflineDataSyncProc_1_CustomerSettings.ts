import { SetFeatureToggleConfigurations } from '../../common/toggles/SetFeatureToggleConfigurations.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { HouseholdInvitationRec } from '../../model/customer/HouseholdInvitationRec.ts';
import {
  Notification_Sync_CallbackRec,
  Notification_SyncRec,
} from '../../model/notifications/Notification_SyncRec.ts';
import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { SetLegalDocumentToApprove } from '../../phoneData/customer/customerActions.ts';
import { LocalCustomer } from '../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { deviceFacts } from '../../platform/device.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import type { ValuesOf } from '../../runtime/values/fields.ts';
import { boolean, integer, list, text } from '../../runtime/values/fields.ts';
import { CustomerSync } from '../CustomerSync.ts';
import { HouseholdInvitationSync } from '../household/HouseholdInvitationSync.ts';
import { logOutOnDemand } from '../logOutOnDemand.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { type CustomerDataRec, CustomerDataSyncRec } from '../rows/CustomerDataSyncRec.ts';
import { newlyReadMessages, saveNotifications } from '../rows/newlyReadMessages.ts';
import { Set_Client_MainPageOrder } from '../rows/Set_Client_MainPageOrder.ts';

export const ServerDataSync_1_CustomerSettings = serverCall(
  'Zivrana_Sync/ActionServerDataSync_1_CustomerSettings',
  {
    inputs: {
      Notifications_CallbackList: list(Notification_Sync_CallbackRec),
      /** Empty unless the customer has just signed in. */
      DeviceId: text(),
    },
    outputs: {
      FeatureToggleConfig: text(),
      /** The back end asks for the customer to be signed out. */
      NeedLogout: boolean(),
      IsStoreSelected: boolean(true),
      /** New legal documents wait for an answer. */
      LegalDocShow: boolean(),
      /** The drawing on the card button, as SVG. */
      ZivranaLogo: text(),
      MainPageOrder: list(MainPageOrderStrRec),
      /** The customer has still to be asked for the consent to tobacco marketing. */
      TabaccoSegmentationExist: boolean(),
      NotificationList: list(Notification_SyncRec),
      Invitation: HouseholdInvitationRec,
      /** The customer's row, as the back end holds it. */
      ResultCustomerData: CustomerDataSyncRec,
      SyncValidityCustomSettings: integer(),
    },
  },
);

/** The customer's settings, and their row as the back end holds it. */
export const OfflineDataSync_1_CustomerSettings = syncUnit({
  timedAs: MainSyncUnit.CustomerSettings,
  validity: 'SyncValidityCustomSettings',
  table: LocalCustomer,
  async ask(SendDeviceId: boolean) {
    const Notifications_CallbackList = await newlyReadMessages();
    const DeviceId = SendDeviceId ? (await deviceFacts()).hardwareId : '';
    const settings = await ServerDataSync_1_CustomerSettings({ Notifications_CallbackList, DeviceId });
    return { ...settings, Notifications_CallbackList };
  },
  async write(settings, isCurrent) {
    // Before the rest: the shopper may choose something else while that is written.
    await CustomerSync(settings.ResultCustomerData, isCurrent);
    await saveNotifications(settings.Notifications_CallbackList, settings.NotificationList);
    await HouseholdInvitationSync(settings.Invitation);
    if (!settings.NeedLogout) await applySettings(settings);
    return settings;
  },
});

async function applySettings(settings: ValuesOf<typeof ServerDataSync_1_CustomerSettings.outputs>) {
  SetFeatureToggleConfigurations(settings.FeatureToggleConfig);
  Zivrana.IsStoreSelected.value = settings.IsStoreSelected;
  Zivrana.Segmentation_Tabacco.value = settings.TabaccoSegmentationExist;
  Zivrana.CurrentPollitSvg.value = settings.ZivranaLogo;
  if (settings.MainPageOrder.length) Set_Client_MainPageOrder(settings.MainPageOrder);
  await SetLegalDocumentToApprove(settings.LegalDocShow);
}

/** Sends the phone's identifier too when the customer has just signed in. */
export const OfflineDataSyncProc_1_CustomerSettings = syncProcedure({
  inProgress: Zivrana.IsSynchronizeCustomerSettings,
  async run(SendDeviceId: boolean) {
    const settings = await OfflineDataSync_1_CustomerSettings(SendDeviceId);
    if (settings?.NeedLogout) await logOutOnDemand();
  },
});

/** The customer as the back end holds it. Asking for it tells the back end nothing. */
export async function customerAtBackEnd(): Promise<CustomerDataRec> {
  const { ResultCustomerData } = await ServerDataSync_1_CustomerSettings({
    Notifications_CallbackList: [],
    DeviceId: '',
  });
  return ResultCustomerData.CustomerData;
}
