import type { MapLocationStoreRec } from '../../model/stores/MapLocationStoreRec.ts';
import { isOnline } from '../../platform/network.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { today } from '../../runtime/values/dateTime.ts';
import { storeVariables } from '../data/location/storeVariables.ts';
import { GetNextOpenHourByStoreId, GetStoreOpeningHoursByStoreId } from '../data/storeCalls.ts';

/** A store's hours: the coming week and the next opening from the back end, today's from the phone until then. */
export function useOpeningHours(StoreLocation: MapLocationStoreRec) {
  const week = useData(
    async () => (isOnline.value ? (await GetStoreOpeningHoursByStoreId({ StoreLocation })).List : []),
    { isOptional: true },
  );
  const openings = useData(
    async () => (isOnline.value ? (await GetNextOpenHourByStoreId({ StoreLocation })).List : []),
    { isOptional: true },
  );
  const days = week.value?.map(({ StoreOpeningHours }) => StoreOpeningHours) ?? [];
  const { OpeningTime, ClosingTime } = StoreLocation;
  const known = { Date: storeVariables.OpeningHoursDate.value, OpeningTime, ClosingTime };
  return {
    days,
    today: days.find((day) => day.Date === today()) ?? known,
    NextOpen: openings.value?.[0]?.StoreOpeningHours,
  };
}
