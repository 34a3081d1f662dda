import { toMoment } from '../../runtime/values/dateTime.ts';

// Swedish dates are written as ours.
const clock = new Intl.DateTimeFormat('sv-SE', {
  timeZone: 'Europe/Warsaw',
  dateStyle: 'short',
  timeStyle: 'medium',
});

/** What the clock of the chain's shops shows at a moment of the phone's: somebody abroad has another one. */
export const toShopsTime = (dateTime: string) => clock.format(toMoment(dateTime)).replace(' ', 'T');
