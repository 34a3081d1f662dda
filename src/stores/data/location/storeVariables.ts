import { StoreOpeningHoursRec } from '../../../model/stores/openingHoursRecords.ts';
import { LocalMapsStore2Rec } from '../../../phoneData/content/LocalMapsStore2.ts';
import { usualLimit } from '../../../runtime/database/table.ts';
import { clientVariables, ofCustomer, ofPhone } from '../../../runtime/values/clientVariables.ts';
import {
  boolean,
  date,
  dateTime,
  decimal,
  integer,
  list,
  longInteger,
  text,
} from '../../../runtime/values/fields.ts';
import { record } from '../../../runtime/values/record.ts';

const OwnStoreHoursRec = record('OwnStoreHoursRec', {
  StoreId: longInteger(),
  AskedOn: date(),
  Days: list(StoreOpeningHoursRec),
});

export const storeVariables = clientVariables('VQM_Store_MCW', {
  /** The last known position; 0 and 0 when there is none. */
  LocationLat: ofCustomer(decimal()),
  LocationLng: ofCustomer(decimal()),
  /** The shopper has switched the position off in the app. Only they switch it on again. */
  IsLocationUnwanted: ofCustomer(boolean()),
  /** The phone has refused the position, and is not asked again until its settings may have changed. */
  LocationPermissionRejected: ofCustomer(boolean()),
  /** The customer's own store, and those around it. */
  DefaultStoreNearestStores: ofCustomer(list(LocalMapsStore2Rec)),
  DefaultStoreNearestStoresCount: ofPhone(integer(20)),
  /** The days around today of the customer's own store. */
  OwnStoreHours: ofCustomer(OwnStoreHoursRec),
  /** The day for which the stores' opening times are known. */
  OpeningHoursDate: ofPhone(date()),
  /** When they were asked for last. Nothing, when a store has come without them since. */
  OpeningHoursAskedOn: ofPhone(date()),

  // What the back end delivers with the stores.
  DomainAddress: ofPhone(text()),
  /** Stands in for a position that is not known: the capital, until the back end names another place. */
  DefaultLat: ofPhone(decimal(52.2297)),
  DefaultLong: ofPhone(decimal(21.0122)),
  Coordinates_Max: ofPhone(integer()),
  Coordinates_Min: ofPhone(integer()),

  // Only the chain's other modules use these.
  LastMapDistanceCalculate: ofCustomer(dateTime()),
  /** How many stores a query gives at most; 0 for all. */
  SQLMaxRecords: ofPhone(integer(usualLimit)),
});
