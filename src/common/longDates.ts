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
