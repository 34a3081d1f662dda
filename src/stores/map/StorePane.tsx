import type { ComponentChildren } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { useSwipeDown } from '../../components/messages/useSwipeDown.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({ 'pl-PL': { hide: 'Schowaj szczegóły' }, 'en-001': { hide: 'Hide details' } });

interface StorePaneProps {
  isShown: boolean;
  /** Asked for by the arrow, or by a finger that moves down. */
  hide(): void;
  children: ComponentChildren;
}

/** Lies over the lower part of the map. */
export function StorePane({ isShown, hide, children }: StorePaneProps) {
  const pane = useRef<HTMLElement>(null);
  const swipe = useSwipeDown(hide);
  useLayoutEffect(() => {
    // The pin itself may have been drawn anew meanwhile.
    const map = pane.current?.parentElement?.querySelector<HTMLElement>('.leaflet-container');
    if (!isShown && pane.current?.contains(document.activeElement)) map?.focus({ preventScroll: true });
  }, [isShown]);
  return (
    <section class="store-pane" ref={pane} inert={!isShown} {...swipe}>
      <button type="button" class="btn-icon store-pane-hide" onClick={hide}>
        <Icon name="chevronDown" label={t.hide} />
      </button>
      {children}
    </section>
  );
}
