import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { enterDialog } from '../../runtime/work/whereabouts.ts';

/** Gives the reference to a dialog that holds back everything below it, as long as it is drawn. */
export function useModal() {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => dialog.current?.showModal(), []);
  useLayoutEffect(enterDialog, []);
  useLayoutEffect(() => {
    const own = dialog.current;
    // Closed before it goes, it gives the focus back to what it was opened from.
    return () => own?.close();
  }, []);
  return dialog;
}
