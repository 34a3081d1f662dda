import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { Icon } from '../../components/icons/Icon.tsx';
import { useSwipeDown } from '../../components/messages/useSwipeDown.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { LeafletStoreRec } from '../data/storeRecords.ts';

const t = texts({ 'pl-PL': { hide: 'Schowaj szczegóły' }, 'en-001': { hide: 'Hide details' } });

interface StorePaneProps {
  isShown: boolean;
  /** A new value for each store that is chosen, also for the same one. */
  chosen: LeafletStoreRec | undefined;
  /** Asked for by the arrow, or by a finger that moves down. */
  hide(): void;
  children: ComponentChildren;
}

/** Lies over the lower part of the map. */
export function StorePane({ isShown, chosen, hide, children }: StorePaneProps) {
  const pane = useRef<HTMLElement>(null);
  const swipe = useSwipeDown(hide);
  useLayoutEffect(() => {
    const focused = document.activeElement;
    // The pin itself may have been drawn anew meanwhile.
    const map = pane.current?.parentElement?.querySelector<HTMLElement>('.leaflet-container');
    if (!isShown && pane.current?.contains(focused)) map?.focus({ preventScroll: true });
    // A list has taken the focus along. Whoever is on a pin stays there, and so does the title of a page that opens.
    const isFree = !focused?.closest('h1, .leaflet-container');
    if (isShown && isFree) pane.current?.querySelector('h2')?.focus({ preventScroll: true });
  }, [isShown, chosen]);
  // It gives way when a keyboard reaches a pin below it.
  useEffect(() => {
    const makeWay = ({ target }: FocusEvent) => {
      const pin = (target as Element).closest('.leaflet-marker-icon:focus-visible')?.getBoundingClientRect();
      if (pin && pane.current && pin.bottom > pane.current.getBoundingClientRect().top) hide();
    };
    const map = pane.current?.parentElement;
    map?.addEventListener('focusin', makeWay);
    return () => map?.removeEventListener('focusin', makeWay);
  }, [hide]);
  return (
    <section class="store-pane" ref={pane} inert={!isShown} {...swipe}>
      <button type="button" class="btn-icon store-pane-hide" onClick={hide}>
        <Icon name="chevronDown" label={t.hide} />
      </button>
      {children}
    </section>
  );
}
