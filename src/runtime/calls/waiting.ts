import { useSignalEffect } from '@preact/signals';
import { computed, signal } from '@preact/signals-core';
import { isOnShow } from '../work/whereabouts.ts';

const places = signal<readonly string[]>([]);

/** Whether the screen on show still waits for something that it has to show. */
export const isWaiting = computed(() => places.value.some(isOnShow));

/** Says that a component's place waits, as long as `waits` is true. */
export function useWaiting(at: string, waits: () => boolean): void {
  useSignalEffect(() => {
    if (!waits()) return;
    places.value = [...places.peek(), at];
    return () => {
      const others = [...places.peek()];
      others.splice(others.indexOf(at), 1);
      places.value = others;
    };
  });
}
