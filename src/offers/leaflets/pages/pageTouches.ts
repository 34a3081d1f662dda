import { type Point, pointOf } from '../../../components/pointOf.ts';
import { distance, middle, seenFromMiddle, sizesOf } from './fingers.ts';
import type { LeafletReaderModel } from './LeafletReader.ts';
import { enlargePage, movePage, wholePage } from './pageZoom.ts';

/** In pixels: how far a finger must pull a page to turn it, and how far it may move in a mere tap. */
const turnDistance = 50;
const slightly = 10;
const doubleTapTime = 300;
const doubleTapScale = 2.5;

/** Enlarges the page around a point, which is counted from the frame's middle, or shows the whole page again. */
export function toggleZoom({ zoom }: LeafletReaderModel, frame: HTMLElement, point: Point): void {
  zoom.value =
    zoom.peek().scale > 1 ? wholePage : enlargePage(wholePage, doubleTapScale, point, sizesOf(frame));
}

class PageTouches {
  readonly #fingers = new Map<number, Point>();
  /** Where a single finger has come down. Undefined once there were two: then no page turns when one is lifted. */
  #start: Point | undefined;
  #lastTap: (Point & { time: number }) | undefined;
  readonly #reader: LeafletReaderModel;
  readonly #drawAside: (distance: number) => void;

  constructor(reader: LeafletReaderModel, drawAside: (distance: number) => void) {
    this.#reader = reader;
    this.#drawAside = drawAside;
  }

  down(frame: HTMLElement, event: PointerEvent): void {
    if ((event.target as Element).closest('button')) return;
    frame.setPointerCapture(event.pointerId);
    this.#fingers.set(event.pointerId, pointOf(event));
    this.#start = this.#fingers.size === 1 ? pointOf(event) : undefined;
    if (!this.#start) this.#drawAside(0);
  }

  move(frame: HTMLElement, event: PointerEvent): void {
    const from = this.#fingers.get(event.pointerId);
    if (!from) return;
    const to = pointOf(event);
    this.#fingers.set(event.pointerId, to);
    const other = [...this.#fingers].find(([id]) => id !== event.pointerId)?.[1];
    if (other) this.#pinch(frame, other, from, to);
    else if (this.#isEnlarged()) this.#drag(frame, from, to);
    else if (this.#start) this.#drawAside(to.x - this.#start.x);
  }

  up(frame: HTMLElement, event: PointerEvent): void {
    this.#fingers.delete(event.pointerId);
    const start = this.#start;
    if (!start) return;
    this.#start = undefined;
    this.#drawAside(0);
    if (event.type !== 'pointerup') return;
    const end = pointOf(event);
    const aside = end.x - start.x;
    if (distance(start, end) < slightly) this.#tap(frame, end, event.timeStamp);
    else if (!this.#isEnlarged() && Math.abs(aside) >= turnDistance) this.#reader.turn(aside < 0 ? 1 : -1);
  }

  #isEnlarged = () => this.#reader.zoom.peek().scale > 1;

  #drag(frame: HTMLElement, from: Point, to: Point): void {
    const { zoom } = this.#reader;
    zoom.value = movePage(zoom.peek(), to.x - from.x, to.y - from.y, sizesOf(frame));
  }

  #pinch(frame: HTMLElement, other: Point, from: Point, to: Point): void {
    const { zoom } = this.#reader;
    const times = distance(other, to) / Math.max(1, distance(other, from));
    const point = seenFromMiddle(frame, middle(other, from));
    zoom.value = enlargePage(zoom.peek(), times, point, sizesOf(frame));
    this.#drag(frame, middle(other, from), middle(other, to));
  }

  #tap(frame: HTMLElement, point: Point, time: number): void {
    const last = this.#lastTap;
    const isDouble = last && time - last.time < doubleTapTime && distance(last, point) < 3 * slightly;
    this.#lastTap = isDouble ? undefined : { ...point, time };
    const seen = seenFromMiddle(frame, point);
    if (isDouble) toggleZoom(this.#reader, frame, seen);
    // Not every finger can pull the page: a tap brings what lies there to the middle.
    else if (this.#isEnlarged()) this.#drag(frame, seen, { x: 0, y: 0 });
  }
}

/**
 * One finger turns the page, or moves it while it is enlarged; two fingers and a double tap enlarge it.
 * `drawAside` gets how far the finger has pulled the pages.
 */
export function pageTouches(reader: LeafletReaderModel, drawAside: (distance: number) => void) {
  const touches = new PageTouches(reader, drawAside);
  const on = (what: 'down' | 'move' | 'up') => (event: PointerEvent) =>
    touches[what](event.currentTarget as HTMLElement, event);
  return {
    onPointerDown: on('down'),
    onPointerMove: on('move'),
    onPointerUp: on('up'),
    onPointerCancel: on('up'),
  };
}
