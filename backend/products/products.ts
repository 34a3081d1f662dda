import { freshProducts } from './freshProducts.ts';
import { homeProducts } from './homeProducts.ts';
import type { Product, ProductLine } from './Product.ts';
import { packedProducts } from './packedProducts.ts';
import type { ShelfName } from './shelves.ts';

const lines = Object.entries({ ...freshProducts, ...packedProducts, ...homeProducts }) as [
  ShelfName,
  readonly ProductLine[],
][];

/** Everything that the chain sells in the examples. */
export const products: readonly Product[] = lines
  .flatMap(([shelf, table]) => table.map((line) => ({ shelf, line })))
  .map(({ shelf, line: [polish, english, size, price, draw] }, at) => ({
    id: at + 1,
    shelf,
    name: [polish, english],
    size,
    price,
    draw,
  }));

/** All products but tobacco, which only some customers may see. */
export const forSale = products.filter(({ shelf }) => shelf !== 'tobacco');

export const isNew = ({ id }: Product) => id % 11 === 4;

/** By the chain's own number. */
export const productWithIndex = (SapIndex: string) => products.find(({ id }) => String(id) === SapIndex);
