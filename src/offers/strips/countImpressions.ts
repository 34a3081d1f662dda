import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';

/** How many milliseconds a tile has to be in view, as a whole and without a break, to count as looked at. */
const longEnough = 4400;

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();
let observer: IntersectionObserver | undefined;

function noticeChange({ target, intersectionRatio }: IntersectionObserverEntry): void {
  clearTimeout(timers.get(target));
  // A tile whose edges fall between two pixels never reaches 1.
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
 * The `ref` of a tile whose impressions are reported: one each time that it comes into view and stays there. What the
 * report says stands in the tile's data attributes.
 */
export function countImpressions(tile: HTMLElement | null): void {
  observer ??= new IntersectionObserver((changes) => changes.forEach(noticeChange), {
    threshold: [0, 0.98, 1],
  });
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
