import { HouseholdInvitationRec } from '../../model/HouseholdInvitationRec.ts';
import {
  Notification_Sync_CallbackRec,
  Notification_SyncRec,
} from '../../model/notifications/Notification_SyncRec.ts';
import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { boolean, integer, list, text } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { CustomerDataSyncRec } from '../CustomerDataSyncRec.ts';

export const ServerDataSync_1_CustomerSettings = serverCall(
  'Zivrana_Sync/ActionServerDataSync_1_CustomerSettings',
  {
    version: '/M62Ohq1NOQT1j6+Xk74ZQ',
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
      /** Brings the chosen store back after a sign-in. */
      ResultCustomerData: CustomerDataSyncRec,
      SyncValidityCustomSettings: integer(),
    },
  },
);
