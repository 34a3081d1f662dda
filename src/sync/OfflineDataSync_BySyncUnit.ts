import type { MainSyncUnit } from '../model/configuration/MainSyncUnit.ts';
import { OfflineDataSycn_InitialOnChangeLanguage, OfflineDataSync_OnCustomerSync } from './sequences.ts';
import { OffliceDataSync_MainPageOrder } from './units/OffliceDataSync_MainPageOrder.ts';
import { OfflineDataSyncProc_1_CustomerSettings } from './units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { OfflineDataSyncProc_2_J4y } from './units/OfflineDataSyncProc_2_J4y.ts';
import { OfflineDataSyncProc_3_QORM } from './units/OfflineDataSyncProc_3_QORM.ts';
import { OfflineDataSyncProc_4_Stores } from './units/OfflineDataSyncProc_4_Stores.ts';
import { OfflineDataSyncProc_5_CustomerEvents } from './units/OfflineDataSyncProc_5_CustomerEvents.ts';
import { OfflineDataSyncProc_6_Loyality } from './units/OfflineDataSyncProc_6_Loyality.ts';
import { OfflineDataSyncProc_7_Carousel } from './units/OfflineDataSyncProc_7_Carousel.ts';
import { OfflineDataSyncProc_8_LoyalityWallet } from './units/OfflineDataSyncProc_8_LoyalityWallet.ts';
import { OfflineDataSyncProc_9_NearestStores } from './units/OfflineDataSyncProc_9_NearestStores.ts';
import { OfflineDataSyncProc_InApp } from './units/OfflineDataSyncProc_InApp.ts';

const procedures: Record<MainSyncUnit, () => Promise<unknown>> = {
  CustomerSettings: () => OfflineDataSyncProc_1_CustomerSettings(false),
  J4Y: OfflineDataSyncProc_2_J4y,
  QORM: OfflineDataSyncProc_3_QORM,
  Store: OfflineDataSyncProc_4_Stores,
  CustomerEvents: OfflineDataSyncProc_5_CustomerEvents,
  Loyality: OfflineDataSyncProc_6_Loyality,
  Carousel: OfflineDataSyncProc_7_Carousel,
  LoyalityWallet: OfflineDataSyncProc_8_LoyalityWallet,
  NearestStores: OfflineDataSyncProc_9_NearestStores,
  InApp: OfflineDataSyncProc_InApp,
  MainPageOrder: OffliceDataSync_MainPageOrder,
  CustomerData: OfflineDataSync_OnCustomerSync,
  ChangeLanguage: OfflineDataSycn_InitialOnChangeLanguage,
};

/** Runs the unit at once, and ends with it. A name that no unit has runs nothing. */
export async function OfflineDataSync_BySyncUnit(SyncUnit: MainSyncUnit | ''): Promise<void> {
  if (Object.hasOwn(procedures, SyncUnit)) await procedures[SyncUnit as MainSyncUnit]();
}
