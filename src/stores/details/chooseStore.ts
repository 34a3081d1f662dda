import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import type { StoreOpeningHoursRec } from '../../model/stores/openingHoursRecords.ts';
import { storeColumns } from '../../phoneData/customer/customerActions.ts';
import { LocalStoreStructRec } from '../../phoneData/customer/customerStructures.ts';
import { keepChoice } from '../../sync/choices.ts';

/** Makes a store the customer's own, with today's hours as far as they are known. */
export function chooseStore(store: MapLocationStoreRec, hours: StoreOpeningHoursRec): Promise<void> {
  const own = LocalStoreStructRec({
    StoreId: store.StoreId,
    Code: store.Code,
    Name: store.Name,
    Street: store.Street,
    ZipCode: store.ZipCode,
    City: store.City,
    OpenFrom: hours.OpeningTime,
    OpenTo: hours.ClosingTime,
    OpeningHourSynchronization: hours.Date,
  });
  return keepChoice(storeColumns(own));
}
