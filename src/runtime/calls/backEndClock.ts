import { clientVariables, ofPhone } from '../values/clientVariables.ts';
import { addSeconds, now } from '../values/dateTime.ts';
import { integer } from '../values/fields.ts';

const { SecondsAhead } = clientVariables('BackEndClock', {
  /** How far the phone's clock is ahead of the back end's. */
  SecondsAhead: ofPhone(integer()),
});

/** In seconds: an answer may be on its way for so long. */
const longestWay = 30;

/** Learns from the time at which an answer was given. Not every answer tells it. */
export function noteTimeOfAnswer(date = ''): void {
  const ahead = Math.round((Date.now() - Date.parse(date)) / 1000);
  if (Math.abs(ahead - SecondsAhead.peek()) > longestWay) SecondsAhead.value = ahead;
}

/** The time by the back end's clock: what several phones write is compared by it, and theirs may be hours off. */
export const nowAtBackEnd = () => addSeconds(now(), -SecondsAhead.peek());
