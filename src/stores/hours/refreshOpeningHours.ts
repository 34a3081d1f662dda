import { today } from '../../runtime/dateTime.ts';
import { sql } from '../../runtime/sql.ts';
import { LocalMapsStore2 } from '../../store/content/LocalMapsStore2.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetStoreForClient2 } from '../storeCalls.ts';

const { OpeningHoursDate } = storeVariables;

async function areKnown(): Promise<boolean> {
  // A new delivery of the stores comes without their hours.
  const where = sql`${LocalMapsStore2.column.OpeningTime} <> ''`;
  return OpeningHoursDate.peek() === today() && (await LocalMapsStore2.rows({ where, limit: 1 })).length > 0;
}

/** Keeps today's hours of all stores on the phone: so it tells which are open without a connection too. */
export async function refreshOpeningHours(): Promise<void> {
  if (await areKnown()) return;
  const day = today();
  const { Stores } = await GetStoreForClient2();
  await LocalMapsStore2.changeEach(
    Stores.map(({ Id, OpeningTime, ClosingTime }) => ({ StoreId: Id, OpeningTime, ClosingTime })),
  );
  OpeningHoursDate.value = day;
}
