/*
 * Draws one inner page of a leaflet: a header in the colour of the category and a white tile for
 * each product. productPage asks tiles for as many places as there are products, then productTile
 * fills each place with name, size, picture and price tag. The sizes of everything in a tile
 * follow from the tile, so the number of products alone decides the layout.
 */
import { inLanguage } from '../inLanguage.ts';
import type { PageContent } from '../leaflets/leafletContent.ts';
import type { Leaflet } from '../leaflets/leaflets.ts';
import { categories } from '../products/categories.ts';
import type { Product } from '../products/Product.ts';
import { sizeIn } from '../products/size.ts';
import { box, flat, place } from './drawings/drawing.ts';
import { dark, footer, header, height, width } from './leafletFrame.ts';
import { priceTag } from './priceTag.ts';
import { standing } from './productPicture.ts';
import { inLines, lettering } from './svg.ts';

/**
 * The tiles share the height from here to bottom, which keeps them clear of the header and of the
 * page number.
 */
const top = 118;
const bottom = 1086;
const gap = 12;

interface Tile {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** Rows of equal tiles; where they do not fill the page, the first of a row gets two places. */
function tiles(count: number): Tile[] {
  const columns = count > 6 ? 3 : 2;
  const rows = Math.ceil(count / columns);
  // Places left over in the grid. With 7 products there are 3 columns and 3 rows, so 2 are spare:
  // the first two rows hold 2 tiles each and the last one 3. The spare places never outnumber the
  // rows, so one wide tile per row is enough.
  const spare = rows * columns - count;
  const wide = (width - gap * (columns + 1)) / columns;
  const high = (bottom - top - gap * (rows - 1)) / rows;
  return Array.from({ length: rows }, (_, row) => {
    const isFirstWide = row < spare;
    return Array.from({ length: columns - (isFirstWide ? 1 : 0) }, (_, at) => {
      // Behind a double tile the next one has to skip a column.
      const column = isFirstWide && at > 0 ? at + 1 : at;
      return {
        x: gap + column * (wide + gap),
        y: top + row * (high + gap),
        width: isFirstWide && at === 0 ? wide * 2 + gap : wide,
        height: high,
      };
    });
  }).flat();
}

function productTile(product: Product, leaflet: Leaflet, tile: Tile): string {
  const { x, y, width: wide, height: high } = tile;
  // True only for single tiles in three columns, which are about 251 wide; two columns give 382, a
  // double tile more.
  const isNarrow = wide < 300;
  const name = inLines(inLanguage(leaflet.language, product.name), isNarrow ? 19 : 26).slice(0, 2);
  const texts = { x: x + 16, width: wide - 32, colour: dark, anchor: 'start' } as const;
  // Height that remains below the name and the size; a second line of the name costs 26.
  const free = high - 46 - name.length * 26;
  // A narrow tile keeps 40 free at the bottom, so that the price tag covers less of the picture.
  // In a wide tile the picture is moved down instead and ends 8 above the edge.
  const picture = Math.min(wide * (isNarrow ? 0.8 : 0.72), free - (isNarrow ? 40 : 0));
  const tag = isNarrow ? 0.96 : 1.25;
  // The tag is 150 by 104 before scaling; this keeps its scaled form 10 away from the right and
  // lower edges.
  const tagX = x + wide - 150 * tag - 10;
  const tagY = y + high - 104 * tag - 10;
  return (
    flat(box(x, y, wide, high, 16), '#fff') +
    lettering(name, { ...texts, y: y + 34, size: 23, weight: 700 }) +
    lettering(sizeIn(leaflet.language, product.size), {
      ...texts,
      y: y + 32 + name.length * 25,
      size: 17,
      colour: '#75726f',
      weight: 500,
    }) +
    place(standing(product), x + 10, y + 38 + name.length * 26 + (isNarrow ? 0 : free - picture), picture) +
    `<g transform="translate(${tagX} ${tagY}) scale(${tag})">${priceTag(product, leaflet.language)}</g>`
  );
}

export function productPage(leaflet: Leaflet, { category, products }: PageContent, page: number): string {
  const { label, background } = categories[category];
  const places = tiles(products.length);
  return (
    flat(box(0, 0, width, height), '#fff') +
    flat(box(0, 0, width, height), background, 0.16) +
    header(inLanguage(leaflet.language, label), leaflet, background) +
    products.map((product, at) => productTile(product, leaflet, places[at] as Tile)).join('') +
    footer(page)
  );
}
