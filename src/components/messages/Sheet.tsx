import type { ComponentChildren } from 'preact';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { useModal } from './useModal.ts';
import { useSwipeDown } from './useSwipeDown.ts';
import './sheet.css';

interface SheetProps {
  /** The id of its heading. */
  heading: string;
  ExtendedClass?: string | undefined;
  /** Called by a swipe, the back key or a tap beside the sheet. Without it, only the sheet's own buttons close it. */
  onClose?: (() => unknown) | undefined;
  children: ComponentChildren;
}

/** The ground of all popups: a dialog that comes from below, and blocks the screen while it is drawn. */
export function Sheet({ heading, ExtendedClass = '', onClose, children }: SheetProps) {
  const dialog = useModal();
  useBackKey(() => void onClose?.());
  const swipe = useSwipeDown(onClose);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard has the Escape key for it.
    <dialog
      class={`popup ${ExtendedClass}`}
      ref={dialog}
      aria-labelledby={heading}
      onCancel={(event) => {
        event.preventDefault();
        return onClose?.();
      }}
      onClick={({ target, currentTarget }) => target === currentTarget && onClose?.()}
      {...swipe}
    >
      {children}
    </dialog>
  );
}
