import { addDays } from '../../../common/DateTimeUtils_Lib.ts';
import { now } from '../../../runtime/values/dateTime.ts';

const time = /^([01]\d|2[0-3]):[0-5]\d$/;

/** Between which moments a store is open that opens on this day. Undefined when its hours are not known. */
export function openInterval(day: string, OpenFrom: string, OpenTo: string) {
  if (!time.test(OpenFrom) || !time.test(OpenTo)) return undefined;
  const isAllDay = OpenFrom === '00:00' && OpenTo === '00:00';
  const lastDay = OpenFrom > OpenTo || isAllDay ? addDays(day, 1) : day;
  return { DateFrom: `${day}T${OpenFrom}:00`, DateTo: `${lastDay}T${OpenTo}:00` };
}

/** Undefined when nobody can tell: the hours are not known, or only those of another day. */
export function isOpen(day: string, OpenFrom: string, OpenTo: string, moment = now()): boolean | undefined {
  // After midnight, a store may still be open from the day before.
  const intervals = [addDays(day, -1), day].map((one) => openInterval(one, OpenFrom, OpenTo));
  if (!intervals[1]) return undefined;
  if (intervals.some((open) => open && open.DateFrom <= moment && moment < open.DateTo)) return true;
  return moment.startsWith(day) ? false : undefined;
}
