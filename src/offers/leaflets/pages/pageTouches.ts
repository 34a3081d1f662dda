import type { LeafletReaderModel } from './LeafletReader.ts';
import { enlargePage, movePage, type PageFrame, wholePage } from './pageZoom.ts';

/** How far a finger must draw a page to turn it, and how far one moves that only taps. */
const turnDistance = 50;
const slightly = 10;
const doubleTapTime = 300;
const doubleTapScale = 2.5;

interface Point {
  x: number;
  y: number;
}

const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);
const middle = (points: Point[]) => ({
  x: points.reduce((sum, { x }) => sum + x, 0) / points.length,
  y: points.reduce((sum, { y }) => sum + y, 0) / points.length,
});

function sizesOf(frame: HTMLElement): PageFrame {
  const page = frame.querySelector<HTMLElement>('[aria-current] img') ?? frame;
  return {
    frame: { width: frame.clientWidth, height: frame.clientHeight },
    page: { width: page.offsetWidth, height: page.offsetHeight },
  };
}

/**
 * One finger turns the page, or moves it when it is enlarged; two fingers and a double tap enlarge it.
 * `drawAside` hears how far the finger has drawn the pages.
 */
export function pageTouches(reader: LeafletReaderModel, drawAside: (distance: number) => void) {
  const fingers = new Map<number, Point>();
  let start: Point | undefined;
  let lastTap: (Point & { time: number }) | undefined;

  const seenFromMiddle = (frame: HTMLElement, { x, y }: Point) => {
    const { left, top, width, height } = frame.getBoundingClientRect();
    return { x: x - left - width / 2, y: y - top - height / 2 };
  };
  const isEnlarged = () => reader.zoom.peek().scale > 1;

  const pinch = (frame: HTMLElement, before: Point[], after: Point[]) => {
    const [from, to] = [middle(before), middle(after)];
    const [a, b, c, d] = [...before, ...after] as [Point, Point, Point, Point];
    const sizes = sizesOf(frame);
    const times = distance(c, d) / Math.max(1, distance(a, b));
    const enlarged = enlargePage(reader.zoom.peek(), times, seenFromMiddle(frame, from), sizes);
    reader.zoom.value = movePage(enlarged, to.x - from.x, to.y - from.y, sizes);
  };

  const tap = (frame: HTMLElement, point: Point, time: number) => {
    const isSecond =
      lastTap && time - lastTap.time < doubleTapTime && distance(lastTap, point) < 3 * slightly;
    lastTap = isSecond ? undefined : { ...point, time };
    if (!isSecond) return;
    reader.zoom.value = isEnlarged()
      ? wholePage
      : enlargePage(wholePage, doubleTapScale, seenFromMiddle(frame, point), sizesOf(frame));
  };

  const letGo = (event: PointerEvent) => {
    fingers.delete(event.pointerId);
    if (!start) return;
    const point = { x: event.clientX, y: event.clientY };
    const aside = point.x - start.x;
    if (event.type === 'pointerup') {
      if (distance(start, point) < slightly) tap(event.currentTarget as HTMLElement, point, event.timeStamp);
      else if (!isEnlarged() && Math.abs(aside) >= turnDistance) reader.turn(aside < 0 ? 1 : -1);
    }
    start = undefined;
    drawAside(0);
  };

  return {
    onPointerDown: (event: PointerEvent) => {
      (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
      fingers.set(event.pointerId, { x: event.clientX, y: event.clientY });
      // What began with two fingers turns no page when one of them is lifted.
      start = fingers.size === 1 ? { x: event.clientX, y: event.clientY } : undefined;
      if (!start) drawAside(0);
    },
    onPointerMove: (event: PointerEvent) => {
      const before = fingers.get(event.pointerId);
      if (!before) return;
      const frame = event.currentTarget as HTMLElement;
      const earlier = [...fingers.values()];
      const point = { x: event.clientX, y: event.clientY };
      fingers.set(event.pointerId, point);
      if (fingers.size === 2) pinch(frame, earlier, [...fingers.values()]);
      else if (isEnlarged())
        reader.zoom.value = movePage(
          reader.zoom.peek(),
          point.x - before.x,
          point.y - before.y,
          sizesOf(frame),
        );
      else if (start) drawAside(point.x - start.x);
    },
    onPointerUp: letGo,
    onPointerCancel: letGo,
  };
}
