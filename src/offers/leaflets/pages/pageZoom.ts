import type { Point } from '../../../components/pointOf.ts';

/** How a page lies in its frame. */
export interface PageZoom {
  /** How much it is enlarged. */
  scale: number;
  /**
   * Where its middle is, seen from the frame's: in widths and heights of the whole page, which are others on a turned
   * phone.
   */
  x: number;
  y: number;
}

interface Size {
  width: number;
  height: number;
}

/** The sizes of the frame, and of the page that fits into it. */
export interface PageFrame {
  frame: Size;
  page: Size;
}

export const wholePage: PageZoom = { scale: 1, x: 0, y: 0 };
const largest = 3;

/** Moves the page by so many pixels, but never so far that there is a gap between its edge and the frame's. */
export function movePage(zoom: PageZoom, byX: number, byY: number, { frame, page }: PageFrame): PageZoom {
  const moved = (place: number, by: number, side: keyof Size) => {
    const room = Math.max(0, (zoom.scale - frame[side] / page[side]) / 2);
    return Math.min(room, Math.max(-room, place + by / page[side]));
  };
  return { scale: zoom.scale, x: moved(zoom.x, byX, 'width'), y: moved(zoom.y, byY, 'height') };
}

/** Enlarges the page so many times. What lies under the point, which is counted from the frame's middle, stays there. */
export function enlargePage(zoom: PageZoom, times: number, { x, y }: Point, sizes: PageFrame): PageZoom {
  const scale = Math.min(largest, Math.max(1, zoom.scale * times));
  const grown = scale / zoom.scale - 1;
  const { width, height } = sizes.page;
  return movePage({ ...zoom, scale }, (zoom.x * width - x) * grown, (zoom.y * height - y) * grown, sizes);
}
