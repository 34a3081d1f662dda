/*
 * Answers the app's calls about stores: the whole list for synchronisation, the active stores, one
 * store by its id, a week's hours and the next opening. The handlers are registered as the module
 * loads, read the fixed list of stores.ts and work the hours out anew from today's day number. An
 * id that findStore does not know gives an empty List rather than an error.
 */
import {
  StoreOpeningHoursRec,
  StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord,
  StoreStoreOpeningHoursDaysOfWeekRecord,
} from '../../src/model/stores/openingHoursRecords.ts';
import { StoreRec } from '../../src/model/stores/StoreRec.ts';
import { openInterval } from '../../src/stores/data/hours/isOpen.ts';
import {
  GetNextOpenHourByStoreId,
  GetStoreById,
  GetStoreForClient2,
  GetStoreOpeningHoursByStoreId,
} from '../../src/stores/data/storeCalls.ts';
import { ServerDataSync_4_Stores } from '../../src/sync/units/OfflineDataSyncProc_4_Stores.ts';
import { answer } from '../answer.ts';
import { today } from '../calendar.ts';
import { signedIn } from '../sessions.ts';
import { hoursOn, weekOf } from './openingHours.ts';
import { storeRows } from './storeRows.ts';
import { findStore, type Store, stores } from './stores.ts';

const day = 86_400;

/**
 * Carries the hours of today alone. For an id that 23 divides, such as 50002, hoursOn gives
 * undefined, and spreading that adds nothing, so the record is made without a date or times.
 */
const storeRec = (store: Store) =>
  StoreRec({
    Id: store.id,
    Code: store.code,
    Street: store.street,
    ZipCode: store.zip,
    City: store.city,
    ...hoursOn(store, today()),
  });

answer(ServerDataSync_4_Stores, (_, session) => {
  signedIn(session);
  return {
    StoreList: storeRows,
    Domain: 'zivmora.example',
    SyncValidityStores: day,
    DefaultLocation: { Latitude: 52.2297, Longitude: 21.0122 },
  };
});

// The following calls need no sign-in, since a store is chosen during the sign-up too.

answer(GetStoreForClient2, () => ({ Stores: stores.filter(({ isActive }) => isActive).map(storeRec) }));

answer(GetStoreById, ({ StoreId }) => {
  const store = findStore(StoreId);
  return { List: store ? [{ Store: storeRec(store) }] : [] };
});

answer(GetStoreOpeningHoursByStoreId, ({ StoreLocation }) => {
  const store = findStore(StoreLocation.StoreId);
  const days = store ? weekOf(store) : [];
  return {
    List: days.map((hours) =>
      StoreStoreOpeningHoursDaysOfWeekRecord({ StoreOpeningHours: StoreOpeningHoursRec(hours) }),
    ),
  };
});

// Finds the first opening that is still to come. An opening under way at Now is passed over, since
// DateFrom has to be later than Now. Days whose interval has no length drop out too.
answer(GetNextOpenHourByStoreId, ({ StoreLocation, Now }) => {
  const store = findStore(StoreLocation.StoreId);
  const openings = (store ? weekOf(store) : []).flatMap((hours) => {
    const open = openInterval(hours.Date, hours.OpeningTime, hours.ClosingTime);
    const isToCome = open && open.DateFrom < open.DateTo && open.DateFrom > Now;
    return isToCome ? [{ hours, open }] : [];
  });
  // The week is in order of its days, so the first opening left is the nearest. Taking a slice
  // keeps List empty when there is none.
  return {
    List: openings.slice(0, 1).map(({ hours, open }) =>
      StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord({
        StoreOpeningHours: StoreOpeningHoursRec(hours),
        Open: open.DateFrom,
        Close: open.DateTo,
      }),
    ),
  };
});
