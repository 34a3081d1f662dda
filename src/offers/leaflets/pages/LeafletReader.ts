import { batch, computed, createModel, type ReadonlySignal, signal } from '@preact/signals-core';
import { type PageZoom, wholePage } from './pageZoom.ts';

/** Which page of a leaflet is on show, counted from 0, and how much it is enlarged. */
export const LeafletReader = createModel(
  (pageCount: ReadonlySignal<number>, isEndless: boolean, firstPage = 0) => {
    const zoom = signal<PageZoom>(wholePage);
    /** The place in the row of pages. It counts on beyond the last page, so that the first one slides in from the same side. */
    const place = signal(firstPage);
    /** The page on show is no neighbour of the one before, so nothing slides. */
    const isJump = signal(true);

    const exists = (at: number) => {
      const count = pageCount.value;
      // With two pages, the same one would stand on both sides.
      return (isEndless && count > 2) || (at >= 0 && at < count);
    };

    const pageAt = (at: number) => {
      const count = pageCount.value;
      return count && ((at % count) + count) % count;
    };
    const page = computed(() => pageAt(place.value));

    /** The page on show between its neighbours, each with its place in the row. */
    const near = computed(() =>
      [-1, 0, 1]
        .map((side) => place.value + side)
        .filter(exists)
        .map((at) => ({ place: at, page: pageAt(at) })),
    );

    const go = (by: number) => {
      if (!by) return;
      batch(() => {
        isJump.value = Math.abs(by) > 1;
        place.value += by;
        zoom.value = wholePage;
      });
    };

    const turn = (by: 1 | -1) => {
      if (exists(place.peek() + by)) go(by);
    };
    const show = (wanted: number) => go(wanted - page.peek());

    return { zoom, place, isJump, page, near, turn, show };
  },
);
export type LeafletReaderModel = InstanceType<typeof LeafletReader>;
