import type { Product } from '../products/Product.ts';
import { shelves } from '../products/shelves.ts';
import { ellipse, flat } from './drawings/drawing.ts';
import { svg } from './svg.ts';

/** A product with its shadow, in the field of a drawing. */
export const standing = ({ draw, shelf }: Product) =>
  flat(ellipse(100, 184, 74, 8), '#000', 0.1) + draw(shelves[shelf].maker);

export const productPicture = (product: Product) =>
  svg(480, 480, `<g transform="translate(20 16) scale(2.2)">${standing(product)}</g>`);
