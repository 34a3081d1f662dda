import { dayNumber } from '../../src/common/calendar.ts';
import { dateOf } from '../calendar.ts';

const holidays = '01-01 01-06 05-01 05-03 08-15 11-01 11-11 12-24 12-25 12-26'.split(' ');
/** Easter Sunday and Monday, Pentecost and Corpus Christi, in days after Easter. */
const holidaysOfEaster = [0, 1, 49, 60];
/** January, April, June and August end with a Sunday on which shops may open. */
const monthsWithSunday = ['01', '04', '06', '08'];

/** The fourth of January 1970 was a Sunday. */
const isSunday = (day: number) => day % 7 === 3;

/** The Sunday after the first full moon of spring. The rule holds until 2199. */
function easterOf(year: number): number {
  const ofCycle = year % 19;
  const days = (19 * ofCycle + 24) % 30;
  const isDayEarlier = days === 29 || (days === 28 && ofCycle > 10);
  const fullMoon = dayNumber(`${year}-03-21`) + days - Number(isDayEarlier);
  return fullMoon + 7 - ((fullMoon - 3) % 7);
}

/** Whether Polish law keeps shops closed: on holidays, and on all Sundays but eight a year. */
export function isTradeFree(day: number): boolean {
  const [year, month, ofMonth] = dateOf(day).split('-') as [string, string, string];
  const easter = easterOf(Number(year));
  if (holidays.includes(`${month}-${ofMonth}`) || holidaysOfEaster.includes(day - easter)) return true;
  const isLastOfMonth = !dateOf(day + 7).startsWith(`${year}-${month}`);
  const mayOpen =
    (isLastOfMonth && monthsWithSunday.includes(month)) ||
    day === easter - 7 ||
    // The three Sundays before Christmas Eve.
    (month === '12' && Number(ofMonth) > 2 && Number(ofMonth) < 24);
  return isSunday(day) && !mayOpen;
}
