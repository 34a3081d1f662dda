import { clientVariables, customers, phones } from '../../../runtime/values/clientVariables.ts';
import { boolean, date, dateTime, decimal, integer, list, text } from '../../../runtime/values/fields.ts';
import { LocalMapsStore2Rec } from '../../../store/content/LocalMapsStore2.ts';

export const storeVariables = clientVariables('VQM_Store_MCW', {
  /** The last known position; 0 and 0 when there is none. */
  LocationLat: customers(decimal()),
  LocationLng: customers(decimal()),
  /** The shopper has refused the position, and is not asked again. */
  LocationPermissionRejected: customers(boolean()),
  LastMapDistanceCalculate: customers(dateTime()),
  /** The customer's own store, and those around it. */
  DefaultStoreNearestStores: customers(list(LocalMapsStore2Rec)),
  DefaultStoreNearestStoresCount: phones(integer(20)),
  /** The day for which the stores' opening times are known. */
  OpeningHoursDate: phones(date()),

  // What the back end delivers with the stores.
  DomainAddress: phones(text()),
  /** Stands in for a position that is not known: the capital, until the back end names another place. */
  DefaultLat: phones(decimal(52.2297)),
  DefaultLong: phones(decimal(21.0122)),
  Coordinates_Max: phones(integer()),
  Coordinates_Min: phones(integer()),
});
