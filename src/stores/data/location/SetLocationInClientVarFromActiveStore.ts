import { LocalMapsStore2 } from '../../../phoneData/content/LocalMapsStore2.ts';
import { customersStoreId } from '../customersStoreId.ts';
import { storeVariables } from './storeVariables.ts';

/** Takes the customer's store for where the phone is, until the phone tells better. */
export async function SetLocationInClientVarFromActiveStore(): Promise<void> {
  const StoreId = await customersStoreId();
  const { Latitude, Longitude } = await LocalMapsStore2.get(StoreId);
  storeVariables.LocationLat.value = Latitude;
  storeVariables.LocationLng.value = Longitude;
}
