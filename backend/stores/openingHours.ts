import { dateOf, today } from '../calendar.ts';
import type { Store } from './stores.ts';
import { isTradeFree } from './tradeFreeDays.ts';

interface OpeningHours {
  Date: string;
  OpeningTime: string;
  ClosingTime: string;
}

/** The hours of a few stores are unknown. On Sundays and holidays most stores are closed, as the law has it. */
export function hoursOn({ id, opensAt, closesAt }: Store, day: number): OpeningHours | undefined {
  if (id % 23 === 0) return undefined;
  const isClosed = isTradeFree(day) && id % 4 !== 0;
  const hours = isClosed ? ['12:00', '12:00'] : [opensAt, closesAt];
  const [OpeningTime = '', ClosingTime = ''] = hours;
  return { Date: dateOf(day), OpeningTime, ClosingTime };
}

/** The known hours of the coming seven days. */
export const weekOf = (store: Store): OpeningHours[] =>
  Array.from({ length: 7 }, (_, at) => hoursOn(store, today() + at)).filter((hours) => hours !== undefined);
