import { useSignal } from '@preact/signals';

/** Lets one piece of work in at a time: whatever a second tap asks for meanwhile is not begun. */
export function useOneAtATime() {
  const isBusy = useSignal(false);
  const run = async (work: () => unknown): Promise<void> => {
    if (isBusy.peek()) return;
    isBusy.value = true;
    try {
      await work();
    } finally {
      isBusy.value = false;
    }
  };
  return { isBusy, run };
}
