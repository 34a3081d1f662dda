import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';

/** How many milliseconds a tile has to be in view, as a whole and without a break, to count as looked at. */
const longEnough = 4400;

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();
let observer: IntersectionObserver | undefined;

function noticeChange({ target, intersectionRatio }: IntersectionObserverEntry): void {
  clearTimeout(timers.get(target));
  // Edges that fall between two pixels take a little off the ratio.
  if (intersectionRatio > 0.98)
    timers.set(
      target,
      setTimeout(() => report(target as HTMLElement), longEnough),
    );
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
 * The `ref` of a tile whose impressions count: one for each stay in view. The tile's data attributes tell
 * what is reported.
 */
export function countImpressions(tile: HTMLElement | null): void {
  observer ??= new IntersectionObserver((changes) => changes.forEach(noticeChange), {
    threshold: [0, 0.98, 1],
  });
  if (tile) observer.observe(tile);
}

/** What makes a tile of a carousel count. The carousel's own picture stands at 0. */
export const carouselMark = (carousel: string, id: number, name: string, at: number) => ({
  class: 'carouselGA4',
  ref: countImpressions,
  'data-type': at ? 'Carousel' : 'CarouselHeader',
  'data-id': id,
  'data-name': name,
  'data-index': at,
  'data-carouselname': carousel,
});
