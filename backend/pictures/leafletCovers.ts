/*
 * Draws the first and the last page of a leaflet as SVG content, without the outer svg element.
 * The first page shows three products of the leaflet and the price of one of them; the last page
 * is the same for each leaflet apart from language, colour and days. Texts are pairs of Polish and
 * English, from which inLanguage picks by the leaflet's language.
 */
import { type Both, inLanguage } from '../inLanguage.ts';
import { productsIn } from '../leaflets/leafletContent.ts';
import { type Leaflet, pageCount } from '../leaflets/leaflets.ts';
import type { Product } from '../products/Product.ts';
import { box, ellipse, flat, place } from './drawings/drawing.ts';
import { card, phone, store } from './drawings/places.ts';
import { dark, daysOf, footer, header, height, width } from './leafletFrame.ts';
import { priceTag } from './priceTag.ts';
import { standing } from './productPicture.ts';
import { inLines, lettering } from './svg.ts';

const slogan: Both = ['Świeżo. Blisko. Taniej.', 'Fresh. Local. For less.'];

/**
 * The order decides the places on the page: the first shelf gives the large product in the middle,
 * the next two those on the left and right.
 */
const firstPageShelves = ['fruit', 'dairy', 'coldCuts'];

export function firstPage(leaflet: Leaflet): string {
  const [main, left, right] = firstPageShelves.map((shelf) => {
    const choice = productsIn(leaflet).filter((product) => product.shelf === shelf);
    // The week moves the choice along the shelf, so week 30 with 4 products takes index 2. The
    // cast relies on each of the three shelves having a product in the leaflet, as a remainder by
    // 0 picks nothing.
    return choice[leaflet.week % choice.length] as Product;
  }) as [Product, Product, Product];
  // The main product is placed after the other two because it overlaps both, and its price tag
  // after that.
  return (
    flat(box(0, 0, width, height), leaflet.colour) +
    flat(ellipse(400, 676, 480, 364), '#ffed00') +
    flat(ellipse(400, 686, 410, 306), '#fff', 0.55) +
    lettering('ZIVRANA', { x: 400, y: 128, width: 620, size: 104 }) +
    lettering(inLanguage(leaflet.language, leaflet.name), {
      x: 400,
      y: 196,
      width: 640,
      size: 48,
      weight: 600,
    }) +
    flat(box(250, 222, 300, 60, 30), '#fff') +
    lettering(daysOf(leaflet), { x: 400, y: 263, width: 250, size: 34, colour: leaflet.colour }) +
    place(standing(left), 14, 420, 350) +
    place(standing(right), 436, 420, 350) +
    place(standing(main), 180, 500, 440) +
    `<g transform="translate(486 800) scale(1.9)">${priceTag(main, leaflet.language)}</g>` +
    lettering(inLanguage(leaflet.language, slogan), { x: 400, y: 1092, width: 640, size: 42 })
  );
}

/**
 * Paired by index with the drawings in lastPage, so both lists need the same order.
 */
const invitation: readonly Both[] = [
  ['Więcej ofert w aplikacji', 'More offers in the app'],
  ['Pokaż kartę przy kasie i płać mniej', 'Show your card at the till and pay less'],
  ['300 sklepów w całej Polsce', '300 stores all over Poland'],
];

export const lastPage = (leaflet: Leaflet): string =>
  flat(box(0, 0, width, height), '#fff7d6') +
  header('ZIVRANA', leaflet, leaflet.colour) +
  [phone, card, store]
    .map((drawing, at) => {
      // Panels start at 150, 450 and 750. Each is 272 high, which leaves 28 between them.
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
