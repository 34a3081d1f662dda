import type { ComponentChildren } from 'preact';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { useModal } from './useModal.ts';
import { useSwipeDown } from './useSwipeDown.ts';
import './sheet.css';

interface SheetProps {
  /** The id of its heading. */
  heading: string;
  ExtendedClass?: string;
  /** Without it the sheet stays until one of its own controls takes it away. */
  onClose?: (() => unknown) | undefined;
  children: ComponentChildren;
}

/** What a popup stands on: it comes from below over the screen, and holds it back as long as it is drawn. */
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
