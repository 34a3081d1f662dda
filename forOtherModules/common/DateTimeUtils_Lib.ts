import { dayNumber, dayOfMonth, monthNumber } from '../../src/common/calendar.ts';
import { toMoment } from '../../src/runtime/values/dateTime.ts';

// Dates and date-times are texts, as everywhere; they compare in the order of time.

export const Date_Max = (Date1: string, Date2: string) => (Date2 > Date1 ? Date2 : Date1);
export const Date_Min = (Date1: string, Date2: string) => (Date1 > Date2 ? Date2 : Date1);

export const DateTime_ConvertUnixToDateTime = (UnixDateTime: number) =>
  new Date(UnixDateTime * 1000).toISOString().slice(0, 19);

export const DateTime_GetUnix = () => Math.round(Date.now() / 1000);

export const DateTime_GetCurrDateTimeWithMilliseconds = () => new Date().toISOString();

/** 0 when either text is no date-time. */
export const DateTime_DiffMilliseconds = (DateTimeWithMs1: string, DateTimeWithMs2: string) =>
  Date.parse(DateTimeWithMs2) - Date.parse(DateTimeWithMs1) || 0;

/** The UTC time at the moment that is this time on the phone. */
export const DateTime_GetUTC = (DateTime: string) => toMoment(DateTime).toISOString().slice(0, 19);

/** 0 for Sunday to 6 for Saturday. */
export const Week_GetWeekDayByDate = (day: string) => toMoment(day).getDay();

const isWeekend = (day: number) => [0, 6].includes(new Date(day * 86_400_000).getUTCDay());

/** How many weekend days there are from one day to the other, both included. */
export function Days_DateDiffWeekendsDays(MinDate: string, MaxDate: string): number {
  let count = 0;
  for (let day = dayNumber(MinDate); day <= dayNumber(MaxDate); day++) if (isWeekend(day)) count++;
  return count;
}

/** How many days from Monday to Friday there are from one day to the other, both included. */
export const Days_DateDiffBusinessDays = (MinDate: string, MaxDate: string) =>
  Math.max(0, dayNumber(MaxDate) - dayNumber(MinDate) + 1) - Days_DateDiffWeekendsDays(MinDate, MaxDate);

export const Week_DateDiff = (Date1: string, Date2: string) =>
  Math.trunc((dayNumber(Date2) - dayNumber(Date1)) / 7);

export const Month_DateDiff = (Date1: string, Date2: string) => monthNumber(Date2) - monthNumber(Date1);
export const Month_Start = (day: string) => dayOfMonth(monthNumber(day), 1);
export const Month_End = (day: string) => dayOfMonth(monthNumber(day) + 1, 0);

const quarterStart = (day: string) => Math.floor(monthNumber(day) / 3) * 3;
export const Quarter_Start = (day: string) => dayOfMonth(quarterStart(day), 1);
export const Quarter_End = (day: string) => dayOfMonth(quarterStart(day) + 3, 0);

export const Year_DateDiff = (Date1: string, Date2: string) =>
  Number(Date2.slice(0, 4)) - Number(Date1.slice(0, 4));
export const Year_Start = (day: string) => `${day.slice(0, 4)}-01-01`;
export const Year_End = (day: string) => `${day.slice(0, 4)}-12-31`;
