import { computed, signal } from '@preact/signals-core';
import { now } from './dateTime.ts';

const minute = 60_000;
let timer: ReturnType<typeof setInterval>;

/** The time, to the minute. What depends on it follows by itself. */
export const currentTime = signal(now(), {
  watched() {
    const tick = () => (currentTime.value = now());
    tick();
    timer = setInterval(tick, minute);
  },
  unwatched: () => clearInterval(timer),
});

export const currentDay = computed(() => currentTime.value.slice(0, 10));
