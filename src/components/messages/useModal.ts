import { signal } from '@preact/signals-core';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { enterDialog } from '../../runtime/work/whereabouts.ts';

/** The open dialogs, the one on top last. Nothing outside that one can be tapped. */
export const openDialogs = signal<readonly HTMLDialogElement[]>([]);

function open(dialog: HTMLDialogElement): () => void {
  dialog.showModal();
  openDialogs.value = [...openDialogs.peek(), dialog];
  return () => {
    openDialogs.value = openDialogs.peek().filter((other) => other !== dialog);
  };
}

/** Returns the reference for a dialog that blocks everything below it while it is drawn. */
export function useModal() {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => (dialog.current ? open(dialog.current) : undefined), []);
  useLayoutEffect(enterDialog, []);
  useLayoutEffect(() => {
    const own = dialog.current;
    // Closed before it is removed, so that the focus goes back to the element that opened it.
    return () => own?.close();
  }, []);
  return dialog;
}
