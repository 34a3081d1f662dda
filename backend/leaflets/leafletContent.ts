/*
 * Decides what stands in each leaflet: which products it has, how they spread over its pages, and
 * the offer rows and search categories the phone gets. Nothing is stored or random. The choice is
 * worked out from the leaflet's week and kind, so asking again for the same leaflet gives the same
 * products as long as the products for sale stay the same.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { LocalLeafletOffersRec } from '../../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategoryRec } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { inLanguage } from '../inLanguage.ts';
import { productOffer } from '../offers/productOffer.ts';
import { promotionOffer } from '../offers/promotionOffer.ts';
import { promotionNames } from '../offers/promotions.ts';
import { type CategoryName, categories } from '../products/categories.ts';
import type { Product } from '../products/Product.ts';
import { forSale } from '../products/products.ts';
import { shelves } from '../products/shelves.ts';
import type { Leaflet } from './leaflets.ts';

/** How many pages each category has between the first page and the last. */
const pagesOf: Record<CategoryName, number> = {
  produce: 4,
  bakery: 2,
  dairy: 2,
  meat: 2,
  fish: 1,
  frozen: 1,
  pantry: 2,
  sweets: 2,
  drinks: 2,
  home: 2,
  care: 1,
  family: 1,
};

/** Each leaflet lacks one of so many products, and each another one. */
const leftOut = 12;

/**
 * In week 2900 the kind 'week' adds 4, and 2904 divides by 12, so products with ids 12, 24, 36 and
 * so on are missing. A week later it is 11, 23, 35.
 */
export const productsIn = ({ week, kind }: Leaflet): Product[] =>
  forSale.filter(({ id }) => (id + week + kind.length) % leftOut !== 0);

export interface PageContent {
  category: CategoryName;
  products: Product[];
}

/** The content of the pages between the first and the last. */
export function contentPages(leaflet: Leaflet): PageContent[] {
  const all = productsIn(leaflet);
  // Pages follow the order of the keys in categories.
  return (Object.keys(categories) as CategoryName[]).flatMap((category) => {
    const own = all.filter(({ shelf }) => shelves[shelf].category === category);
    const pages = pagesOf[category];
    // Products are dealt out in turn: seven products on two pages give the first page numbers 0,
    // 2, 4, 6 and the second 1, 3, 5. A category with too few products still keeps its pages, some
    // of them empty, so the page count does not change.
    return Array.from({ length: pages }, (_, page) => ({
      category,
      products: own.filter((_, at) => at % pages === page),
    }));
  });
}

/**
 * Makes ids unique across leaflets, as long as the place stays below 1000. Product 37 in version
 * 290021 gets 290021037. It is spread after the offer so that its Id wins.
 */
const own = (leaflet: Leaflet, place: number) => ({
  Id: leaflet.versionId * 1000 + place,
  LeafletVersionId: leaflet.versionId,
});

export const leafletProducts = (leaflet: Leaflet): LocalLeafletOffersRec[] =>
  productsIn(leaflet).map((product) =>
    LocalLeafletOffersRec({
      ...productOffer(product, leaflet.period, leaflet.language),
      ...own(leaflet, product.id),
      SppId: own(leaflet, product.id).Id,
    }),
  );

const promotionsInLeaflet = 4;
/**
 * Promotions take places 900 to 903, so product ids must stay below 900 or the two would share
 * ids.
 */
const placeOfPromotions = 900;

export const leafletPromotions = (leaflet: Leaflet): LocalLeafletOffersRec[] =>
  promotionNames.slice(0, promotionsInLeaflet).map((name, at) =>
    LocalLeafletOffersRec({
      ...promotionOffer(name, leaflet.period, leaflet.language),
      ...own(leaflet, placeOfPromotions + at),
      ActionId: own(leaflet, placeOfPromotions + at).Id,
    }),
  );

export const searchCategories = (language: Language): LocalSearchCategoryRec[] =>
  Object.values(categories).map(({ id, label, background, text }) =>
    LocalSearchCategoryRec({
      Id: id,
      SearchCategoryId: id,
      Label: inLanguage(language, label),
      BackgroundColor: background,
      TextColor: text,
      Order: id,
    }),
  );
