import { toMoment } from '../runtime/values/dateTime.ts';
import { currentLocale } from '../runtime/values/texts.ts';

const long = (parts: Intl.DateTimeFormatOptions) => (day: string) =>
  toMoment(day).toLocaleDateString(currentLocale.value, parts);

/** "28 czerwca", "28 June". */
export const DateToLongDayAndMonthText = long({ day: 'numeric', month: 'long' });

/** "czerwiec 2024", "June 2024". */
export const DateToLongMonthAndYearText = long({ month: 'long', year: 'numeric' });

/** "28 czerwca 2024", "28 June 2024". */
export const DateToLongText = long({ day: 'numeric', month: 'long', year: 'numeric' });

/** "28 czerwca 2024, 14:05". Receipts have a blank between the two, which not every browser reads. */
export const momentText = (dateTime: string) =>
  `${DateToLongText(dateTime.slice(0, 10))}, ${dateTime.slice(11, 16)}`;
