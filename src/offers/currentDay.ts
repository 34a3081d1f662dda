import { signal } from '@preact/signals-core';
import { today } from '../runtime/values/dateTime.ts';

const minute = 60_000;
let timer: ReturnType<typeof setInterval>;

/** Today's date. Whoever shows it, or what depends on it, follows at midnight. */
export const currentDay = signal(today(), {
  watched() {
    const notice = () => (currentDay.value = today());
    notice();
    timer = setInterval(notice, minute);
  },
  unwatched: () => clearInterval(timer),
});
