import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';

/** A tile counts as looked at when so many glances in a row have found it in view as a whole. */
const enough = 6;
/** There is a glance every so many milliseconds, and one at the end of each touch: whoever taps and scrolls is looking. */
const pause = 880;

/** The tiles in view, and how many glances have found each. */
const inView = new Map<HTMLElement, number>();
let nextGlance: ReturnType<typeof setTimeout> | undefined;

function glance(): void {
  clearTimeout(nextGlance);
  nextGlance = undefined;
  for (const [tile, before] of inView) {
    inView.set(tile, before + 1);
    if (before + 1 === enough) report(tile);
    // Without anything left to count, there is no glance until a touch or another tile.
    if (before + 1 < enough) nextGlance ??= setTimeout(glance, pause);
  }
}

function noticeChanges(changes: IntersectionObserverEntry[]): void {
  for (const { target, intersectionRatio } of changes) {
    const tile = target as HTMLElement;
    // A tile whose edges fall between two pixels never reaches 1.
    if (intersectionRatio <= 0.98) inView.delete(tile);
    else if (!inView.has(tile)) inView.set(tile, 0);
  }
  if (!nextGlance) glance();
}

let observer: IntersectionObserver | undefined;

function startObserver(): IntersectionObserver {
  addEventListener('touchend', glance, { passive: true, capture: true });
  return new IntersectionObserver(noticeChanges, { threshold: [0, 0.98, 1] });
}

function report({ dataset }: HTMLElement): void {
  const { id = '', name = '', index = '', type, carouselname = '' } = dataset;
  if (type === 'Leaflet')
    AddAnalyticsLog('leaflet_impression', {
      leaflet_name: name,
      carousel_reached_tile_section: index,
      leaflet_id: id,
    });
  else
    AddAnalyticsLog('carousel_tile_impression', {
      carousel_name: carouselname,
      carousel_reached_tile_section: index,
      carousel_tile_id: id,
      carousel_tile_name: name,
    });
}

/**
 * The `ref` of a tile whose impressions are reported: one each time that it comes into view and stays there. What the
 * report says stands in the tile's data attributes.
 */
export function countImpressions(tile: HTMLElement | null): void {
  observer ??= startObserver();
  if (tile) observer.observe(tile);
}

/** The attributes of a carousel's tile whose impressions are reported. The carousel's own picture is number 0. */
export const carouselMark = (carousel: string, id: number, name: string, at: number) => ({
  class: 'carouselGA4',
  ref: countImpressions,
  'data-type': at ? 'Carousel' : 'CarouselHeader',
  'data-id': id,
  'data-name': name,
  'data-index': at,
  'data-carouselname': carousel,
});
