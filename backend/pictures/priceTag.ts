/*
 * Draws a price tag from a product and its deal: a strip above for the old price or a text of the
 * deal, the price itself in the middle and a line of text below. The upper strip is left out when
 * there is nothing to write on it.
 */
import { Language } from '../../src/model/configuration/Language.ts';
import { inLanguage } from '../inLanguage.ts';
import { dealPrice, lineBelow } from '../offers/deals.ts';
import { dealOf } from '../offers/productOffer.ts';
import type { Product } from '../products/Product.ts';
import { money, sizeIn } from '../products/size.ts';
import { box, flat } from './drawings/drawing.ts';
import { lettering } from './svg.ts';

const yellow = '#ffed00';
const red = '#e30613';
const dark = '#2b2b33';

/** A price tag as it is printed in the leaflet: 150 wide, 104 high. */
export function priceTag(product: Product, language: Language): string {
  const deal = dealOf(product);
  const price = dealPrice(deal, product.price);
  // Prices are whole numbers of hundredths: 1299 becomes '12.99', then '12' and '99', which are
  // drawn in different sizes.
  const [whole = '', part = ''] = (price / 100).toFixed(2).split('.');
  // The old price appears, struck through, only when the deal lowers the price and brings no text
  // of its own for that place.
  const isReduced = deal.percent < 100 && !deal.above[0];
  const above = isReduced ? money(language, product.price) : inLanguage(language, deal.above);
  const below = lineBelow(deal, product.price, language);
  const unit = `/ ${sizeIn(language, product.size).replace(/^1 /, '')}`;
  // Estimates the width of the large digits, since SVG text is not measured here. For '12' it is
  // 20 + 35 = 55; with 40 for the small column beside it, the price starts at 75 - 95 / 2 = 27.5
  // and is centred on the tag.
  const wholeWidth = [...whole].reduce((width, digit) => width + (digit === '1' ? 20 : 35), 0);
  const left = 75 - (wholeWidth + 40) / 2;
  return (
    (above ? flat(box(14, 0, 122, 30, 8), yellow) : '') +
    lettering(above, { x: 75, y: 17, width: 112, size: 15, colour: dark, weight: 700, isStruck: isReduced }) +
    flat(box(0, 24, 150, 56, 8), red) +
    `<text x="${left}" y="70" font-size="54" font-weight="800" fill="${yellow}">${whole}</text>` +
    `<text x="${left + wholeWidth + 4}" y="52" font-size="25" font-weight="800" fill="${yellow}">${part}</text>` +
    lettering(language === Language.PL ? unit : `PLN ${unit}`, {
      x: left + wholeWidth + 4,
      y: 70,
      width: 52,
      size: 12,
      colour: yellow,
      anchor: 'start',
      weight: 600,
    }) +
    flat(box(6, 78, 138, 24, 8), yellow) +
    lettering(below.toUpperCase(), { x: 75, y: 95, width: 126, size: 14, colour: dark, weight: 700 })
  );
}
