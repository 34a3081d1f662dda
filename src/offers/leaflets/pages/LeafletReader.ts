import { batch, computed, createModel, type ReadonlySignal, signal } from '@preact/signals-core';
import { type PageZoom, wholePage } from './pageZoom.ts';

class Reader {
  readonly #count: ReadonlySignal<number>;
  readonly #isEndless: boolean;
  /** Counts on beyond the last page, so that the first one comes from the same side as all others. */
  readonly #place = signal(0);
  readonly #isJump = signal(true);

  constructor(pageCount: ReadonlySignal<number>, isEndless: boolean, page: number) {
    this.#count = pageCount;
    this.#isEndless = isEndless;
    this.#place.value = page;
  }

  readonly zoom = signal<PageZoom>(wholePage);
  readonly place: ReadonlySignal<number> = this.#place;
  /** The page on show does not follow from the one before: nothing slides. */
  readonly isJump: ReadonlySignal<boolean> = this.#isJump;
  readonly page = computed(() => this.#pageAt(this.#place.value));

  /** The page on show between its neighbours, each with its place in the row. */
  readonly near = computed(() =>
    [-1, 0, 1]
      .map((side) => this.#place.value + side)
      .filter((place) => this.#exists(place))
      .map((place) => ({ place, page: this.#pageAt(place) })),
  );

  turn(by: 1 | -1): void {
    if (this.#exists(this.#place.peek() + by)) this.#go(by);
  }

  show(page: number): void {
    this.#go(page - this.page.peek());
  }

  #go(by: number): void {
    if (!by) return;
    batch(() => {
      this.#isJump.value = Math.abs(by) > 1;
      this.#place.value += by;
      this.zoom.value = wholePage;
    });
  }

  #exists(place: number): boolean {
    const count = this.#count.value;
    // With two pages, the same one would stand on both sides.
    return (this.#isEndless && count > 2) || (place >= 0 && place < count);
  }

  #pageAt(place: number): number {
    const count = this.#count.value;
    return count && ((place % count) + count) % count;
  }
}

export type LeafletReaderModel = Pick<
  Reader,
  'zoom' | 'place' | 'isJump' | 'page' | 'near' | 'turn' | 'show'
>;

/** Where somebody is in a leaflet: at which page, counted from 0, and how close to it. */
export const LeafletReader = createModel(
  (pageCount: ReadonlySignal<number>, isEndless: boolean, page = 0): LeafletReaderModel =>
    new Reader(pageCount, isEndless, page),
);
