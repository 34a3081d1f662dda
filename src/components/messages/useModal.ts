import { signal } from '@preact/signals-core';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { enterDialog } from '../../runtime/work/whereabouts.ts';

/** The dialogs that are open, the one on top last. Whatever stands in none of them is out of reach. */
export const openDialogs = signal<readonly HTMLDialogElement[]>([]);

function open(dialog: HTMLDialogElement): () => void {
  dialog.showModal();
  openDialogs.value = [...openDialogs.peek(), dialog];
  return () => {
    openDialogs.value = openDialogs.peek().filter((other) => other !== dialog);
  };
}

/** Gives the reference to a dialog that holds back everything below it, as long as it is drawn. */
export function useModal() {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => (dialog.current ? open(dialog.current) : undefined), []);
  useLayoutEffect(enterDialog, []);
  useLayoutEffect(() => {
    const own = dialog.current;
    // Closed before it goes, it gives the focus back to what it was opened from.
    return () => own?.close();
  }, []);
  return dialog;
}
