import { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { boolean, decimal, list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

const price = {
  MarketingUnit: text(),
  RegularPrice: decimal(),
  /** 0 when the product is not on offer. */
  PromoPrice: decimal(),
  /** The lowest price before the offer, and how far the offer is below it in percent. */
  ReferencePrice: decimal(),
  ReferencePricePercentageDiscount: text(),
  /** What one pays for more than one piece, a line each. */
  MixConversions: list(text()),
  PromotionValidPeriod: text(),
};

/** What a product costs in one store. */
export const PriceCheckStructRec = record('PriceCheckStructRec', {
  /** The chain's own number of the product. Empty when the store does not sell it. */
  ProductIndex: text(),
  ProductName: text(),
  ...price,
});
export type PriceCheckStructRec = RecordOf<typeof PriceCheckStructRec>;

/** What the chain says about a product beside its price. */
export const MobileProductRec = record('MobileProductRec', {
  ImageURL: text(),
  ImageBackgroundColor: text(),
  MarketingDescription: text(),
  ProductComposition: text(),
  Allergens: text(),
  IsNovelty: boolean(),
});
export type MobileProductRec = RecordOf<typeof MobileProductRec>;

/** Everything that the page of a scanned product shows. */
export const PriceCheckerProductRec = record('PriceCheckerProductRec', {
  Name: text(),
  ...price,
  ProductUrl: text(),
  BackgroundColor: text(),
  MarketingdescriptionPIM: text(),
  Compositions: text(),
  Allergens: text(),
  IsNovelty: boolean(),
  /** The stock of the store that the shopper asks about, and of those around it. */
  DefaultStore: StockAvailableForStoreRec,
  StockList: list(StockAvailableForStoreRec),
});
export type PriceCheckerProductRec = RecordOf<typeof PriceCheckerProductRec>;
