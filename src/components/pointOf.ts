export interface Point {
  x: number;
  y: number;
}

/** Where a finger is. An iPhone changes its `Touch` with every movement, so that none can be kept instead. */
export const pointOf = ({ clientX, clientY }: PointerEvent | Touch): Point => ({ x: clientX, y: clientY });
