/*
 * Builds the list of offers that the gallery's cards are drawn from. There is one product for each
 * kind of price tag, and the first of them is changed into two extreme cases that are put before
 * the rest. Two promotions end the list, and then all rows are numbered anew.
 */
import { dateOf, today } from '../../backend/calendar.ts';
import { dealOfTheFuture, deals, nonFoodDeal } from '../../backend/offers/deals.ts';
import { lowestPrice, productOffer } from '../../backend/offers/productOffer.ts';
import { promotionOffer } from '../../backend/offers/promotionOffer.ts';
import { pictureOf } from '../../backend/pictures/pictureOf.ts';
import type { Product } from '../../backend/products/Product.ts';
import { forSale } from '../../backend/products/products.ts';
import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalCarouselRec } from '../../src/phoneData/offers/LocalCarousel.ts';

/**
 * Three days on both sides of today, worked out once when the module loads.
 */
export const thisWeek = { start: today() - 3, end: today() + 3 };

/** One deal for each kind of price tag. */
const kinds = [...new Map([...deals, nonFoodDeal, dealOfTheFuture].map((deal) => [deal.tag, deal])).values()];

const longNames = [
  'Jaja z wolnego wybiegu od kur karmionych zbożem, rozmiar M, 10 szt.',
  'Free-range eggs of hens that are fed with grain, size M, 10 pieces',
];

/** Offers with very long texts and on their last day, then every kind of price tag, then both kinds of promotions. */
export function exampleOffers(language: Language): LocalCarouselRec[] {
  const products = kinds.map((deal, at) => {
    // The step of 17 spreads the choice over the products: the first three deals take the indexes
    // 1, 18 and 35. The cast hides undefined, so forSale must reach the last index, and one more
    // kind of tag needs 17 more products.
    const offer = productOffer(forSale[at * 17 + 1] as Product, thisWeek, language, deal);
    return LocalCarouselRec({ ...offer, IsSeveralRegularPrices: false, SppId: 1 });
  });
  const [plain = LocalCarouselRec()] = products;
  // Later spreads win: the lowest price is laid over the plain offer, and the long texts and large
  // prices over both. Language 1 takes index 0, the Polish name. The savings fit the prices: 1999
  // - 1299.5 = 699.5.
  const full: LocalCarouselRec = {
    ...plain,
    ...lowestPrice(plain),
    Name: longNames[language - 1] ?? '',
    PromoPrice: 1299.5,
    RegularPrice: 1999,
    Savings: language === 1 ? 'Oszczędzasz 699,50 zł' : 'You save PLN 699.50',
    IsNovelty: true,
    IsSeveralRegularPrices: true,
  };
  const lastDay = { ...plain, OffersEndDate: dateOf(today()), ThumbURL: pictureOf.missing };
  const promotions = (['bread', 'barbecue'] as const).map((name) =>
    LocalCarouselRec(promotionOffer(name, thisWeek, language)),
  );
  // The rows are copied from one another, so their own Ids could repeat. Numbering by position
  // gives 1 to the long one, 2 to the last day and 3 to the first product, and the cards use these
  // as keys.
  return [full, lastDay, ...products, ...promotions].map((row, at) => ({ ...row, Id: at + 1 }));
}
