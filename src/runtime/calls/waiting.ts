import { useSignalEffect } from '@preact/signals';
import { computed, signal } from '@preact/signals-core';
import { isOnShow } from '../work/whereabouts.ts';

const places = signal<readonly string[]>([]);

/** Whether the screen on show still waits for something that it has to show. */
export const isWaiting = computed(() => places.value.some(isOnShow));

/** Whether something has not come that the shopper has waited for just now. The screen says so itself. */
let isMissing = false;
export const hasWaitFailed = () => isMissing;

/** Says that a component's place waits, as long as the answer is "awaited". Undefined means that all is there. */
export function useWaiting(at: string, fetch: () => 'awaited' | 'missing' | undefined): void {
  useSignalEffect(() => {
    if (fetch() !== 'awaited') return;
    if (!places.peek().length) isMissing = false;
    places.value = [...places.peek(), at];
    return () => {
      isMissing ||= fetch() !== undefined;
      const others = [...places.peek()];
      others.splice(others.indexOf(at), 1);
      places.value = others;
    };
  });
}
