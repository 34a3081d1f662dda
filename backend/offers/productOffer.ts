import type { Language } from '../../src/model/configuration/Language.ts';
import { OfferType } from '../../src/model/offers/OfferType.ts';
import { dateOf, type Period } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { categories } from '../products/categories.ts';
import type { Product } from '../products/Product.ts';
import { isNew } from '../products/products.ts';
import { type Shelf, shelves } from '../products/shelves.ts';
import { sizeIn, unitPrice } from '../products/size.ts';
import { type Deal, dealPrice, deals, lineBelow, nonFoodDeal } from './deals.ts';

export const terms = 'https://zivmora.example/regulaminy';

const nothing: Both = ['', ''];
const limits: readonly Both[] = [
  ['Limit: 6 szt. na kartę dziennie', 'Limit: 6 pcs. per card per day'],
  nothing,
  ['Limit: 4 szt. na kartę dziennie', 'Limit: 4 pcs. per card per day'],
];
const weighed: Both = ['Limit: 4 kg na kartę dziennie', 'Limit: 4 kg per card per day'];

/** Products that are weighed have no deals for several pieces. */
const dealsByWeight = deals.filter(({ above: [condition] }) => !condition);

/** The deal of a product. It is the same wherever the product is on offer, and in the price check. */
export function dealOf({ id, shelf, size }: Product): Deal {
  if ('isNonFood' in shelves[shelf]) return nonFoodDeal;
  const fitting = size === 'kg' ? dealsByWeight : deals;
  return fitting[(id * 5) % fitting.length] ?? nonFoodDeal;
}

/** Whether the product comes in packs. Their size is part of the name, since there may be others. */
const isPack = ({ size }: Product) => size !== 'kg' && size !== '1 szt.';

/** The columns of a product's offer that all lists have. */
export function productOffer(product: Product, period: Period, language: Language, deal = dealOf(product)) {
  const say = (text: Both = nothing) => inLanguage(language, text);
  const shelf: Shelf = shelves[product.shelf];
  const price = dealPrice(deal, product.price);
  return {
    OfferType: OfferType.Spp,
    Name: isPack(product) ? `${say(product.name)}, ${sizeIn(language, product.size)}` : say(product.name),
    OffersStartDate: dateOf(period.start),
    OffersEndDate: dateOf(period.end),
    PromoFileName: `PROMO-${dateOf(period.start)}`,
    TagTopLine: say(deal.above),
    TagBottomLine: lineBelow(deal, product.price, language),
    PriceTagTypeId: deal.tag,
    PromoPrice: price / 100,
    RegularPrice: product.price / 100,
    IsSeveralRegularPrices: product.id % 8 === 3,
    IsOnlyWithKxCard: product.id % 3 === 0,
    Limits: say(product.size === 'kg' ? weighed : limits[product.id % limits.length]),
    PromoDetails: say(['Oferta ważna do wyczerpania zapasów.', 'Offer valid while stocks last.']),
    PricePerUnit: unitPrice(language, product.size, price),
    RegularPricePerUnit: unitPrice(language, product.size, product.price),
    SearchCategoryId: categories[shelf.category].id,
    BackgroundColor: '#ffffff',
    SapIndex: String(product.id),
    ProductUrl: pictureOf.product(product.id),
    ThumbURL: pictureOf.productThumbnail(product.id),
    ThumbBackgroundColor: '#ffffff',
    MarketingUnit: sizeIn(language, product.size).replace(/^1 /, ''),
    MarketingdescriptionPIM: say(shelf.about),
    IsNovelty: isNew(product),
    // Offers of household goods have terms of their own.
    AdditionalTermsAndConditionP:
      deal === nonFoodDeal ? say(['Regulamin oferty: ', 'Terms of the offer: ']) : '',
    AdditionalTermsAndConditionU: deal === nonFoodDeal ? terms : '',
    IsStoresWithMeatCounter: product.shelf === 'meat' || product.shelf === 'coldCuts',
    CountryOfOrigin: say(shelf.country),
    Allergens: say(shelf.allergens),
    Composition: say(shelf.composition),
  };
}

/** The lowest price of the last 30 days, and how much the offer is below it. */
export function lowestPrice({ PromoPrice, RegularPrice }: { PromoPrice: number; RegularPrice: number }) {
  const ReferencePrice = Math.round(RegularPrice * 94) / 100;
  const percent = Math.round(100 - (PromoPrice / ReferencePrice) * 100);
  return percent > 0 ? { ReferencePrice, DiscountToReferencePrices: String(percent) } : {};
}
