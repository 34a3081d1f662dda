import type { ComponentChildren } from 'preact';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { useSwipeDown } from '../../theme/messages/useSwipeDown.ts';

const t = texts({ 'pl-PL': { hide: 'Schowaj szczegóły' }, 'en-001': { hide: 'Hide the details' } });

interface StorePaneProps {
  isShown: boolean;
  /** Asked for by the arrow, or by a finger that moves down. */
  hide(): void;
  children: ComponentChildren;
}

/** Lies over the lower part of the map. */
export function StorePane({ isShown, hide, children }: StorePaneProps) {
  const swipe = useSwipeDown(hide);
  return (
    <section class="store-pane" inert={!isShown} {...swipe}>
      <button type="button" class="btn-icon store-pane-hide" onClick={hide}>
        <Icon name="chevronDown" label={t.hide} />
      </button>
      {children}
    </section>
  );
}
