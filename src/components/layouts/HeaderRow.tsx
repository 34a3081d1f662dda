import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Icon } from '../icons/Icon.tsx';

const t = texts({ 'pl-PL': { back: 'Wstecz' }, 'en-001': { back: 'Back' } });

export interface HeaderRowProps {
  /** A back arrow when left out and `EventHeaderLeft` is there; else it holds its own link or button. */
  headerLeft?: ComponentChildren;
  /** A text becomes the screen's heading. */
  title?: ComponentChildren;
  headerRight?: ComponentChildren;
  /** A tap on the header's left end. */
  EventHeaderLeft?(): Onward;
}

/** The back button, the screen's title, and its actions. */
export function HeaderRow({ headerLeft, title, headerRight, EventHeaderLeft }: HeaderRowProps) {
  if (!headerLeft && !title && !headerRight && !EventHeaderLeft) return null;
  return (
    <div class="header-row">
      <div class="header-left">
        {EventHeaderLeft ? (
          <button type="button" class="btn-icon" onClick={() => EventHeaderLeft()}>
            {headerLeft ?? <Icon name="arrowLeft" label={t.back} />}
          </button>
        ) : (
          headerLeft
        )}
      </div>
      <div class="header-title">{typeof title === 'string' ? <h1 tabIndex={-1}>{title}</h1> : title}</div>
      <div class="header-right">{headerRight}</div>
    </div>
  );
}
