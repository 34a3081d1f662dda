import { date, dateTime, integer, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { StoreRec } from './StoreRec.ts';

/** One day of a store. */
export const StoreOpeningHoursRec = record('StoreOpeningHoursRec', {
  Date: date(),
  OpeningTime: text(),
  ClosingTime: text(),
});
export type StoreOpeningHoursRec = RecordOf<typeof StoreOpeningHoursRec>;

export const DaysOfWeekRec = record('DaysOfWeekRec', { Id: integer() });

const storeOnDay = { Store: StoreRec, StoreOpeningHours: StoreOpeningHoursRec, DaysOfWeek: DaysOfWeekRec };

export const StoreStoreOpeningHoursDaysOfWeekRecord = record(
  'StoreStoreOpeningHoursDaysOfWeekRecord',
  storeOnDay,
);

export const StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord = record(
  'StoreStoreOpeningHoursDaysOfWeekDateTimeDateTimeRecord',
  { ...storeOnDay, Close: dateTime(), Open: dateTime() },
);
