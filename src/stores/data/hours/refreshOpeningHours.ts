import { today } from '../../../runtime/values/dateTime.ts';
import { LocalMapsStore2 } from '../../../store/content/LocalMapsStore2.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetStoreForClient2 } from '../storeCalls.ts';

const { OpeningHoursDate } = storeVariables;

/** Keeps today's hours of all stores on the phone: so it tells which are open without a connection too. */
export async function refreshOpeningHours(): Promise<void> {
  const day = today();
  if (OpeningHoursDate.peek() === day) return;
  const { Stores } = await GetStoreForClient2();
  await LocalMapsStore2.changeEach(
    Stores.map(({ Id, OpeningTime, ClosingTime }) => ({ StoreId: Id, OpeningTime, ClosingTime })),
  );
  OpeningHoursDate.value = day;
}
