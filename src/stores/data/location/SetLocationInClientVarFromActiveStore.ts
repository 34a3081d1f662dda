import { LocalMapsStore2 } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from './storeVariables.ts';

/** Remembers the place of the customer's store as the phone's position, until that is read. */
export async function SetLocationInClientVarFromActiveStore() {
  const StoreId = await customersStoreId();
  const { Latitude, Longitude } = await LocalMapsStore2.get(StoreId);
  storeVariables.LocationLat.value = Latitude;
  storeVariables.LocationLng.value = Longitude;
  return { Latitude, Longtitude: Longitude };
}
