import type { ComponentChildren } from 'preact';
import { useEffect, useId, useMemo, useRef } from 'preact/hooks';
import { useBackKey } from '../../runtime/backKey.ts';
import { texts } from '../../runtime/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import { closeBySwipe } from './closeBySwipe.ts';
import './popup.css';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

interface PopupProps {
  title: string;
  children?: ComponentChildren;
  /** The answers, the likeliest first. */
  actions?: ComponentChildren;
  /** Without it the shopper has to give one of the answers. */
  onClose?: () => unknown;
}

/** Asks or tells something above the screen, as long as it is drawn. */
export function Popup({ title, children, actions, onClose }: PopupProps) {
  const dialog = useRef<HTMLDialogElement>(null);
  const heading = useId();
  useEffect(() => dialog.current?.showModal(), []);
  useBackKey(() => onClose?.());
  const closing = useRef(onClose);
  closing.current = onClose;
  const swipe = useMemo(() => closeBySwipe(() => closing.current?.()), []);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard has the Escape key for it.
    <dialog
      class="popup"
      ref={dialog}
      aria-labelledby={heading}
      onCancel={(event) => {
        event.preventDefault();
        onClose?.();
      }}
      onClick={({ target, currentTarget }) => target === currentTarget && onClose?.()}
      {...swipe}
    >
      <div class="popup__content">
        {onClose && (
          <button type="button" class="btn-icon popup__close" onClick={() => onClose()}>
            <Icon name="close" label={t.close} />
          </button>
        )}
        {/* Read out first. The answers follow. */}
        <h2 id={heading} tabIndex={-1} autofocus>
          {title}
        </h2>
        {children}
        {actions && <div class="popup__actions">{actions}</div>}
      </div>
    </dialog>
  );
}
