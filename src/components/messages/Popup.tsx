import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../icons/Icon.tsx';
import './popup.css';
import { Sheet } from './Sheet.tsx';

const t = texts({ 'pl-PL': { close: 'Zamknij' }, 'en-001': { close: 'Close' } });

interface PopupProps {
  title: string;
  ExtendedClass?: string;
  children?: ComponentChildren;
  /** The answers, the likeliest first. */
  actions?: ComponentChildren;
  /** Without it the shopper has to give one of the answers. */
  onClose?: () => unknown;
}

/** A question or a notice above the screen. */
export function Popup({ title, ExtendedClass, children, actions, onClose }: PopupProps) {
  const heading = useId();
  return (
    <Sheet heading={heading} ExtendedClass={ExtendedClass} onClose={onClose}>
      <div class="popup-body">
        {onClose && (
          <button type="button" class="btn-icon popup-close" onClick={() => onClose()}>
            <Icon name="close" label={t.close} />
          </button>
        )}
        {/* Focused first, so that it is read out before the answers. */}
        <h2 id={heading} tabIndex={-1} autofocus>
          {title}
        </h2>
        {children}
        {actions && <div class="popup-actions">{actions}</div>}
      </div>
    </Sheet>
  );
}
