import type { Point } from '../../../components/pointOf.ts';
import type { PageFrame } from './pageZoom.ts';

export const distance = (one: Point, other: Point) => Math.hypot(one.x - other.x, one.y - other.y);

export const middle = (one: Point, other: Point): Point => ({
  x: (one.x + other.x) / 2,
  y: (one.y + other.y) / 2,
});

/** The point as the frame's middle sees it. */
export function seenFromMiddle(frame: HTMLElement, { x, y }: Point): Point {
  const { left, top, width, height } = frame.getBoundingClientRect();
  return { x: x - left - width / 2, y: y - top - height / 2 };
}

export function sizesOf(frame: HTMLElement): PageFrame {
  const picture = frame.querySelector<HTMLElement>('[aria-current] img');
  // It may still be loading.
  const page = picture?.offsetWidth ? picture : frame;
  return {
    frame: { width: frame.clientWidth, height: frame.clientHeight },
    page: { width: page.offsetWidth, height: page.offsetHeight },
  };
}
