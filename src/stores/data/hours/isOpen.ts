import { addDays } from '../../../common/calendar.ts';
import type { StoreOpeningHoursRec } from '../../../model/stores/openingHoursRecords.ts';
import { toShopsTime } from '../../../model/stores/toShopsTime.ts';
import { now } from '../../../runtime/values/dateTime.ts';

const time = /^([01]\d|2[0-3]):[0-5]\d$/;

/** When a store that opens on this day opens and closes. Undefined when its hours are not known. */
export function openInterval(day: string, OpenFrom: string, OpenTo: string) {
  if (!time.test(OpenFrom) || !time.test(OpenTo)) return undefined;
  const isAllDay = OpenFrom === '00:00' && OpenTo === '00:00';
  const lastDay = OpenFrom > OpenTo || isAllDay ? addDays(day, 1) : day;
  return { DateFrom: `${day}T${OpenFrom}:00`, DateTo: `${lastDay}T${OpenTo}:00` };
}

interface OpenState {
  isOpen: boolean;
  /** The day whose hours decide it: after midnight, that may be the one before. */
  by: StoreOpeningHoursRec;
}

/** Whether a store is open, by the days whose hours are known. Undefined when these do not tell. */
export function isOpen(days: readonly StoreOpeningHoursRec[], phonesTime = now()): OpenState | undefined {
  const moment = toShopsTime(phonesTime);
  const day = moment.slice(0, 10);
  const [before, own] = [addDays(day, -1), day].map((wanted) => {
    const by = days.find(({ Date: known, OpeningTime }) => known === wanted && OpeningTime);
    const open = by && openInterval(by.Date, by.OpeningTime, by.ClosingTime);
    return open && { ...open, by };
  });
  const current = [before, own].find((open) => open && open.DateFrom <= moment && moment < open.DateTo);
  if (current) return { isOpen: true, by: current.by };
  // The store closes after midnight, and the hours of the day before are not known: it may still be open.
  const isLate = own && !own.DateTo.startsWith(day) && moment.slice(11) < own.DateTo.slice(11);
  return own && (before || !isLate) ? { isOpen: false, by: own.by } : undefined;
}
