/*
 * Builds the record of a price check from the product's deal and its offer for the current week,
 * worded in the customer's language.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { PriceCheckStructRec } from '../../src/offers/scanner/productRecords.ts';
import { dateOf, daysOfWeek, thisWeek } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { dealOf, lowestPrice, productOffer } from '../offers/productOffer.ts';
import type { Product } from './Product.ts';

const from: Both = ['Od', 'From'];
const to: Both = ['do', 'to'];

/**
 * Drops the year and swaps the rest: 2024-06-28 becomes 28.06.
 */
const dayAndMonth = (day: number) => dateOf(day).split('-').slice(1).reverse().join('.');

/** What a price check says about a product this week. */
export function priceIn(language: Language, product: Product) {
  const say = (text: Both) => inLanguage(language, text);
  const week = daysOfWeek(thisWeek());
  const deal = dealOf(product);
  const offer = productOffer(product, week, language);
  const common = {
    ProductIndex: String(product.id),
    ProductName: offer.Name,
    MarketingUnit: offer.MarketingUnit,
    RegularPrice: offer.RegularPrice,
  };
  // At 100 percent the record ends with the common fields, so it carries no promotion price and no
  // period.
  if (deal.percent === 100) return PriceCheckStructRec(common);
  // Should lowestPrice give undefined, the spread makes an empty object of it and both values stay
  // undefined, where destructuring it directly would throw.
  const { ReferencePrice, DiscountToReferencePrices } = { ...lowestPrice(offer) };
  return PriceCheckStructRec({
    ...common,
    PromoPrice: offer.PromoPrice,
    ReferencePrice,
    ReferencePricePercentageDiscount: DiscountToReferencePrices,
    MixConversions: deal.condition ? [say(deal.condition)] : [],
    PromotionValidPeriod: `${say(from)} ${dayAndMonth(week.start)} ${say(to)} ${dayAndMonth(week.end)}`,
  });
}
