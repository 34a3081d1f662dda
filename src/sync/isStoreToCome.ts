import { noDateTime } from '../runtime/values/dateTime.ts';
import { Zivrana_Sync } from './Zivrana_Sync.ts';

/** After a sign-in the customer's store comes with the settings. Until then no screen asks for one. */
export const isStoreToCome = (StoreId = 0): boolean =>
  !StoreId && Zivrana_Sync.LastSyncDateTimeCustomSettings.value === noDateTime;
