import { LocalMapsStore2 } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from './storeVariables.ts';

/** Takes the customer's store for where the phone is, until the phone tells better. */
export async function SetLocationInClientVarFromActiveStore() {
  const StoreId = await customersStoreId();
  const { Latitude, Longitude: Longtitude } = await LocalMapsStore2.get(StoreId);
  storeVariables.LocationLat.value = Latitude;
  storeVariables.LocationLng.value = Longtitude;
  return { Latitude, Longtitude };
}
