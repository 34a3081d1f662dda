import { toDate } from '../runtime/values/dateTime.ts';

// Calendar arithmetic. Dates are texts, as everywhere; they compare in the order of time.

/** Days are counted in UTC, where each one has 24 hours. */
export const dayNumber = (day: string) => Date.parse(day) / 86_400_000;

/** The day that comes so many days later; earlier for a negative number. */
export const addDays = (day: string, days: number) =>
  new Date((dayNumber(day) + days) * 86_400_000).toISOString().slice(0, 10);

export const monthNumber = (day: string) => Number(day.slice(0, 4)) * 12 + Number(day.slice(5, 7)) - 1;

/** The given day of a month, where 0 is the last day of the month before. */
export const dayOfMonth = (month: number, day: number) =>
  toDate(new Date(Math.floor(month / 12), month % 12, day));

/** The same day of another year; for 29 February the last day of that month. */
export function addYears(day: string, years: number): string {
  const month = monthNumber(day) + years * 12;
  const lastDay = Number(dayOfMonth(month + 1, 0).slice(8));
  return dayOfMonth(month, Math.min(Number(day.slice(8)), lastDay));
}
