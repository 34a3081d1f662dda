import { noDateTime } from '../runtime/values/dateTime.ts';
import { Zivrana_Sync } from './Zivrana_Sync.ts';

/** After a sign-in the settings bring the customer's store: nobody is to choose another one before they are there. */
export const isStoreToCome = (StoreId = 0): boolean =>
  !StoreId && Zivrana_Sync.LastSyncDateTimeCustomSettings.value === noDateTime;
