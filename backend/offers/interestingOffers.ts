/*
 * Builds the list of 60 general offers, plus one for each tobacco product if the customer has
 * agreed. Each place computes its offer from the turn and its own number, so nothing is stored and
 * the same turn gives the same choice again.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalQormRec } from '../../src/phoneData/offers/LocalQorm.ts';
import { nameOfWeek, thisWeek, turnOf } from '../calendar.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import type { Product } from '../products/Product.ts';
import { forSale, products } from '../products/products.ts';
import { dealOfTheFuture } from './deals.ts';
import { lowestPrice, productOffer } from './productOffer.ts';
import { promotionOffer } from './promotionOffer.ts';
import { promotionNames } from './promotions.ts';

const places = 60;

type Oddity = (product: Product) => Partial<LocalQormRec>;

/** Offers with faults that the app has to cope with, by their place in the list. */
const oddities: Record<number, Oddity> = {
  6: () => ({ PriceTagTypeId: dealOfTheFuture.tag, TagTopLine: 'Zivmora +', TagBottomLine: '' }),
  14: () => ({ ThumbURL: pictureOf.missing, ProductUrl: pictureOf.missing }),
  20: ({ id }) => ({ ThumbURL: pictureOf.slow(id) }),
};

function offer(place: number, language: Language): LocalQormRec {
  const { turn, ...period } = turnOf(place * 3, 10);
  // With places 0 to 59, a turn uses only the first 60 of its hundred ids, so turns cannot
  // collide: turn 12 at place 5 gives 1206.
  const Id = turn * 100 + place + 1;
  const own = {
    Id,
    QormId: Id,
    OfferIdExt: `QORM-${Id}`,
    LeafletWeekName: nameOfWeek(thisWeek()),
    LeafletId: thisWeek(),
  };
  // Nine places (3, 10, 17 and so on to 59) hold promotions. An entry in oddities for one of them
  // would have no effect, since this branch returns before they are applied.
  const promotion = place % 7 === 3 && promotionNames[(turn + place) % promotionNames.length];
  if (promotion)
    return LocalQormRec({ ...promotionOffer(promotion, period, language), ...own, ActionId: Id });
  const product = forSale[(turn * 23 + place * 7) % forSale.length] as Product;
  const columns = productOffer(product, period, language);
  // Later spreads win, so an oddity can replace a product's price tag or pictures.
  return LocalQormRec({
    ...columns,
    ...lowestPrice(columns),
    ...own,
    ...oddities[place]?.(product),
    SppId: Id,
  });
}

const tobaccoOffers = (language: Language): LocalQormRec[] =>
  products
    .filter(({ shelf }) => shelf === 'tobacco')
    .map((product) => {
      const columns = productOffer(product, turnOf(0, 28), language);
      const { id } = product;
      return LocalQormRec({ ...columns, Id: id, QormId: id, SppId: id, OfferIdExt: `QORM-${id}` });
    });

/** Offers that may interest the customer. Those for smokers come to customers who have agreed to them. */
export const interestingOffers = (language: Language, withTobacco: boolean): LocalQormRec[] => [
  ...Array.from({ length: places }, (_, place) => offer(place, language)),
  ...(withTobacco ? tobaccoOffers(language) : []),
];
