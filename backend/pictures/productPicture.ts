import type { Product } from '../products/Product.ts';
import { shelves } from '../products/shelves.ts';
import { ellipse, flat } from './drawings/drawing.ts';
import measured from './edges.json' with { type: 'json' };
import { svg } from './svg.ts';

/** `e2e/productPictures.spec.ts` measures new and changed drawings. */
const edges: Record<string, number[] | undefined> = measured;

/** Where a product ends in the field of its drawing. */
const edgesOf = ({ name: [, english] }: Product) => {
  const [left = 0, top = 0, right = 200, bottom = 182] = edges[english] ?? [];
  return { left, top, right, bottom };
};

/** A product with its shadow, in the field of a drawing. */
export function standing(product: Product): string {
  const { left, right, bottom } = edgesOf(product);
  const half = (right - left) / 2;
  return (
    flat(ellipse(left + half, bottom + 1, half, 8), '#000', 0.12) + product.draw(shelves[product.shelf].maker)
  );
}

/** For a page of its own, with air around the product. */
export const productPicture = (product: Product) =>
  svg(480, 480, `<g transform="translate(20 16) scale(2.2)">${standing(product)}</g>`);

/** For a card, which has air enough: the picture ends where the product and its shadow end. */
export function productThumbnail(product: Product): string {
  const { left, top, right, bottom } = edgesOf(product);
  // For the lines, which are broader than what was measured, and for the shadow.
  const rim = 5;
  const height = bottom - top + 3 * rim;
  // A bottle keeps some air at its sides. Else it would be as high as the card, and reach below the ribbon.
  const width = Math.max(right - left + 2 * rim, (height * 2) / 3);
  const move = `translate(${(width - left - right) / 2} ${rim - top})`;
  return svg(width, height, `<g transform="${move}">${standing(product)}</g>`);
}
