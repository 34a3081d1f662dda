/*
 * Saves the example stores with today's hours in the phone's table, and answers the calls about a
 * store without a network. The two parts are used apart: saving needs an open database, and the
 * answers must be connected before a component asks for a store.
 */
import { today as day } from '../../backend/calendar.ts';
import { hoursOn, weekOf } from '../../backend/stores/openingHours.ts';
import { storeRows } from '../../backend/stores/storeRows.ts';
import { stores } from '../../backend/stores/stores.ts';
import { AddMapStores, LocalMapsStore2Rec } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { connectBackEnd } from '../../src/runtime/calls/serverCall.ts';
import { today } from '../../src/runtime/values/dateTime.ts';
import { storeVariables } from '../../src/stores/data/location/storeVariables.ts';
import { GetStoreById, GetStoreOpeningHoursByStoreId } from '../../src/stores/data/storeCalls.ts';

const [first] = stores;

/** The example stores with their hours, as the phone holds them. */
export async function saveExampleStores(): Promise<void> {
  const rows = storeRows.map((row, at) => {
    // Rows and stores are matched by position, so both lists must have the same order. A row
    // without a store is saved without hours, since spreading undefined adds nothing.
    const store = stores[at];
    return LocalMapsStore2Rec({ ...row, ...(store && hoursOn(store, day())) });
  });
  await AddMapStores(rows);
  // Set after the rows are saved, so the date is not marked as current if saving fails.
  storeVariables.OpeningHoursDate.value = today();
}

/**
 * Built once when the module loads, with the path of the call as the key. A path that is not here
 * still gets status 200, with empty outputs, and without stores that goes for every call.
 */
const answers: Record<string, object> = first
  ? {
      [GetStoreById.path]: {
        List: [{ Store: { Id: first.id, Street: first.street, City: first.city, ...hoursOn(first, day()) } }],
      },
      [GetStoreOpeningHoursByStoreId.path]: {
        List: weekOf(first).map((StoreOpeningHours) => ({ StoreOpeningHours })),
      },
    }
  : {};

/** The gallery has no back end. Every store has the data of the first one. */
export const answerStoreCalls = () =>
  connectBackEnd(async ({ path }) => ({ status: 200, body: { user: 0, outputs: answers[path] ?? {} } }));
