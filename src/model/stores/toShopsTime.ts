import { toMoment } from '../../runtime/values/dateTime.ts';

/** Most phones show the same time all year. Only for the others it is worth the while that a clock of another zone takes. */
function hasShopsClock(): boolean {
  const year = new Date().getFullYear();
  const [winter, summer] = [0, 6].map((month) => new Date(year, month).getTimezoneOffset());
  return winter === -60 && summer === -120;
}

let clock: Intl.DateTimeFormat | undefined;

/** What the clock of the chain's shops shows at a moment of the phone's: somebody abroad has another one. */
export function toShopsTime(dateTime: string): string {
  if (hasShopsClock()) return dateTime;
  // Swedish dates are written as ours.
  clock ??= new Intl.DateTimeFormat('sv-SE', {
    timeZone: 'Europe/Warsaw',
    dateStyle: 'short',
    timeStyle: 'medium',
  });
  return clock.format(toMoment(dateTime)).replace(' ', 'T');
}
