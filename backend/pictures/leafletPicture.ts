import { dateOf } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { contentPages, leafletDeal, productsIn } from '../leaflets/leafletContent.ts';
import { type Leaflet, pageCount } from '../leaflets/leaflets.ts';
import { categories } from '../products/categories.ts';
import type { Product } from '../products/Product.ts';
import { sizeIn } from '../products/size.ts';
import { box, ellipse, flat, place } from './drawings/drawing.ts';
import { card, phone, store } from './drawings/places.ts';
import { priceTag } from './priceTag.ts';
import { standing } from './productPicture.ts';
import { inLines, lettering, svg } from './svg.ts';

const width = 800;
const height = 1130;
const top = 118;
const bottom = 1086;
const gap = 12;
const dark = '#2b2b33';

const days = ({ period }: Leaflet) => {
  const day = (at: number) => dateOf(at).slice(5).split('-').reverse().join('.');
  return `${day(period.start)} - ${day(period.end)}`;
};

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
  const spare = rows * columns - count;
  const wide = (width - gap * (columns + 1)) / columns;
  const high = (bottom - top - gap * (rows - 1)) / rows;
  return Array.from({ length: rows }, (_, row) => {
    const isFirstWide = row < spare;
    return Array.from({ length: columns - (isFirstWide ? 1 : 0) }, (_, at) => {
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
  const isNarrow = wide < 300;
  const name = inLines(inLanguage(leaflet.language, product.name), isNarrow ? 19 : 26).slice(0, 2);
  const texts = { x: x + 16, width: wide - 32, colour: dark, anchor: 'start' } as const;
  const free = high - 46 - name.length * 26;
  const picture = Math.min(wide * (isNarrow ? 0.8 : 0.72), free - (isNarrow ? 40 : 0));
  const tag = isNarrow ? 0.96 : 1.25;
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
    `<g transform="translate(${tagX} ${tagY}) scale(${tag})">${priceTag(product, leafletDeal(product, leaflet), leaflet.language)}</g>`
  );
}

const header = (text: string, leaflet: Leaflet, colour: string) =>
  flat(`M0 0h${width}v96q-400 26-800 0z`, colour) +
  lettering(text, { x: 28, y: 64, width: 540, size: 42, anchor: 'start' }) +
  lettering(days(leaflet), { x: width - 28, y: 60, width: 190, size: 26, anchor: 'end', weight: 600 });

const footer = (page: number) =>
  lettering(String(page), { x: width / 2, y: 1114, width: 60, size: 20, colour: dark, weight: 600 });

function productPage(leaflet: Leaflet, page: number): string {
  const { category, products } = contentPages(leaflet)[page - 2] ?? { category: 'produce', products: [] };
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

const slogan: Both = ['Świeżo. Blisko. Taniej.', 'Fresh. Near. For less.'];

const firstPageShelves = ['fruit', 'dairy', 'coldCuts'];

function firstPage(leaflet: Leaflet): string {
  const [main, left, right] = firstPageShelves.map((shelf) => {
    const choice = productsIn(leaflet).filter((product) => product.shelf === shelf);
    return choice[leaflet.week % choice.length] as Product;
  }) as [Product, Product, Product];
  return (
    flat(box(0, 0, width, height), leaflet.colour) +
    flat(ellipse(400, 676, 480, 364), '#ffed00') +
    flat(ellipse(400, 686, 410, 306), '#fff', 0.55) +
    lettering('ZIVMORA', { x: 400, y: 128, width: 620, size: 104 }) +
    lettering(inLanguage(leaflet.language, leaflet.name), {
      x: 400,
      y: 196,
      width: 640,
      size: 48,
      weight: 600,
    }) +
    flat(box(250, 222, 300, 60, 30), '#fff') +
    lettering(days(leaflet), { x: 400, y: 263, width: 250, size: 34, colour: leaflet.colour }) +
    place(standing(left), 14, 420, 350) +
    place(standing(right), 436, 420, 350) +
    place(standing(main), 180, 500, 440) +
    `<g transform="translate(486 800) scale(1.9)">${priceTag(main, leafletDeal(main, leaflet), leaflet.language)}</g>` +
    lettering(inLanguage(leaflet.language, slogan), { x: 400, y: 1092, width: 640, size: 42 })
  );
}

const invitation: readonly Both[] = [
  ['Więcej ofert w aplikacji', 'More offers in the app'],
  ['Pokaż kartę przy kasie i płać mniej', 'Show your card at the till and pay less'],
  ['300 sklepów w całej Polsce', '300 stores all over Poland'],
];

const lastPage = (leaflet: Leaflet): string =>
  flat(box(0, 0, width, height), '#fff7d6') +
  header('ZIVMORA', leaflet, leaflet.colour) +
  [phone, card, store]
    .map((drawing, at) => {
      const y = 150 + at * 300;
      return (
        flat(box(40, y, 720, 272, 24), '#fff') +
        place(drawing(''), 64, y + 26, 220) +
        lettering(inLines(inLanguage(leaflet.language, invitation[at] ?? ['', '']), 18), {
          x: 320,
          y: y + 120,
          width: 400,
          size: 42,
          colour: dark,
          anchor: 'start',
        })
      );
    })
    .join('') +
  footer(pageCount);

/** A page of a leaflet, as large as a phone needs it for zooming in, or as a thumbnail. */
export function leafletPicture(leaflet: Leaflet, page: number): string {
  if (page === 1) return svg(width, height, firstPage(leaflet));
  if (page === pageCount) return svg(width, height, lastPage(leaflet));
  return svg(width, height, productPage(leaflet, page));
}
