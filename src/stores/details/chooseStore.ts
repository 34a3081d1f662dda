import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import type { StoreOpeningHoursRec } from '../../model/stores/openingHoursRecords.ts';
import { LocalStore_Set } from '../../store/customer/customerActions.ts';
import { LocalStoreStructRec } from '../../store/customer/customerStructures.ts';

/** Makes a store the customer's own, with today's hours as far as they are known. */
export const chooseStore = (store: MapLocationStoreRec, hours: StoreOpeningHoursRec) =>
  LocalStore_Set(
    LocalStoreStructRec({
      StoreId: store.StoreId,
      Code: store.Code,
      Name: store.Name,
      Street: store.Street,
      ZipCode: store.ZipCode,
      City: store.City,
      OpenFrom: hours.OpeningTime,
      OpenTo: hours.ClosingTime,
      OpeningHourSynchronization: hours.Date,
    }),
  );
