import type { Both } from '../inLanguage.ts';
import type { Drawing } from '../pictures/drawings/drawing.ts';
import type { ShelfName } from './shelves.ts';

export interface Product {
  id: number;
  shelf: ShelfName;
  name: Both;
  /** What one pack holds, such as "500 g"; "kg" when it is weighed. */
  size: string;
  /** The regular price in grosze. */
  price: number;
  draw: Drawing;
}

/** A line of the product tables: both names, the size, the regular price in grosze and the picture. */
export type ProductLine = readonly [
  polish: string,
  english: string,
  size: string,
  price: number,
  draw: Drawing,
];

export type ProductTable = Partial<Record<ShelfName, readonly ProductLine[]>>;
