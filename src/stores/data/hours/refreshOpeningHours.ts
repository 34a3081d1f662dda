import { LocalMapsStore2 } from '../../../phoneData/content/LocalMapsStore2.ts';
import { today } from '../../../runtime/values/dateTime.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetStoreForClient2 } from '../storeCalls.ts';

const { OpeningHoursAskedOn, OpeningHoursDate } = storeVariables;

/**
 * Keeps today's hours of all stores on the phone: so it tells which are open without a connection too. Inside a
 * computation it asks again when a store has come without them.
 */
export async function refreshOpeningHours(): Promise<void> {
  const day = today();
  if (OpeningHoursAskedOn.value === day) return;
  const { Stores } = await GetStoreForClient2();
  // Nothing was learnt: the next one to need the hours asks again.
  if (!Stores.length) return;
  await LocalMapsStore2.changeEach(
    Stores.map(({ Id, OpeningTime, ClosingTime }) => ({ StoreId: Id, OpeningTime, ClosingTime })),
  );
  OpeningHoursDate.value = day;
  OpeningHoursAskedOn.value = day;
}
