import type { ComponentChildren } from 'preact';
import { Icon } from '../../components/icons/Icon.tsx';
import { isOnline } from '../../platform/network.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';

const t = texts({
  'pl-PL': {
    back: 'Wstecz',
    position: 'Moja lokalizacja',
    nearer: 'Przybliż',
    further: 'Oddal',
    offline: 'Mapa ulic wymaga internetu. Sklepy widać i bez niego.',
    noStreets: 'Mapa ulic się nie wczytała. Sklepy widać i bez niej.',
  },
  'en-001': {
    back: 'Back',
    position: 'My location',
    nearer: 'Zoom in',
    further: 'Zoom out',
    offline: 'Streets are only shown when you are online. The stores are always here.',
    noStreets: 'The streets could not be loaded. The stores are always here.',
  },
});

interface MapBarProps {
  children: ComponentChildren;
  isGroundMissing: boolean;
  goBack(): Onward;
  findMe(): unknown;
  /** Brings the map nearer by so many levels, or takes it further away. */
  zoomBy(levels: number): unknown;
}

/** The map's buttons, and a word when there are only stores to see on it. */
export function MapBar({ children, isGroundMissing, goBack, findMe, zoomBy }: MapBarProps) {
  return (
    <div class="map-bar">
      <button type="button" class="btn-icon" onClick={() => goBack()}>
        <Icon name="arrowLeft" label={t.back} />
      </button>
      <p class="map-bar-notice" role="status">
        {isOnline.value ? isGroundMissing && t.noStreets : t.offline}
      </p>
      <div class="map-bar-tools">
        {children}
        <button type="button" class="btn-icon" onClick={() => findMe()}>
          <Icon name="position" label={t.position} />
        </button>
        <button type="button" class="btn-icon" onClick={() => zoomBy(1)}>
          <Icon name="plus" label={t.nearer} />
        </button>
        <button type="button" class="btn-icon" onClick={() => zoomBy(-1)}>
          <Icon name="minus" label={t.further} />
        </button>
      </div>
    </div>
  );
}
