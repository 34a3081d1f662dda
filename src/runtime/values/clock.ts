import { computed, signal } from '@preact/signals-core';
import { onLifeCycle } from '../work/lifeCycle.ts';
import { now } from './dateTime.ts';

const minute = 60_000;
let timer: ReturnType<typeof setInterval>;

const tick = () => (currentTime.value = now());

/** The time, to the minute. What depends on it follows by itself. */
export const currentTime = signal(now(), {
  watched() {
    tick();
    timer = setInterval(tick, minute);
  },
  unwatched: () => clearInterval(timer),
});

// The timer does not count the time that the phone has slept.
onLifeCycle('resume', tick);

export const currentDay = computed(() => currentTime.value.slice(0, 10));
