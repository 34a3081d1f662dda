import { boolean, decimal, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { offerColumns } from '../../store/offers/offerColumns.ts';
import type { OfferRow } from './OfferRow.ts';

const {
  SppId,
  Name,
  OffersStartDate,
  OffersEndDate,
  MarketingdescriptionPIM,
  AdditionalPromoRulesDescript,
  IsNovelty,
  IsStoresWithMeatCounter,
  IsStoresWithoutMeatCounter,
  PriceTagTypeId,
  PromoPrice,
  RegularPrice,
  IsSeveralRegularPrices,
  TagTopLine,
  TagBottomLine,
  PromoDetails,
  MarketingUnit,
  PricePerUnit,
  Limits,
  AdditionalTermsAndConditionU,
  BackgroundColor,
  ProductUrl,
  CountryOfOrigin,
  MixFreely,
  AdditionalTermsAndConditionP,
  Allergens,
  RegularPricePerUnit,
  Composition,
  SearchCategoryId,
  ThumbURL,
  ThumbBackgroundColor,
} = offerColumns;

/** One product at a promotion price, as its card and its page see it, whatever list it stands in. */
export const SppDetailsRec = record('SppDetailsRec', {
  /** The `Id` of the row in its list. */
  LocalJ4yId: longInteger(),
  SppId,
  Name,
  OffersStartDate,
  OffersEndDate,
  MarketingdescriptionPIM,
  AdditionalPromoRulesDescript,
  IsNovelty,
  IsOnlyWithZivmoraCard: boolean(),
  IsStoresWithMeatCounter,
  IsStoresWithoutMeatCounter,
  IsIgnoreDate: boolean(),
  PriceTagTypeId,
  PromoPrice,
  RegularPrice,
  IsSeveralRegularPrices,
  TagTopLine,
  TagBottomLine,
  PromoDetails,
  MarketingUnit,
  PricePerUnit,
  Limits,
  AdditionalTermsAndConditionU,
  BackgroundColor,
  ProductUrl,
  CountryOfOrigin,
  MixFreely,
  AdditionalTermsAndConditionP,
  Allergens,
  RegularPricePerUnit,
  Composition,
  IsKipplets: boolean(),
  SearchCategoryId,
  ThumbURL,
  ThumbBackgroundColor,
  Savings: text(),
  ReferencePrice: decimal(),
  /** In percent. */
  ReferencePricePercentageDiscount: text(),
});
export type SppDetailsRec = RecordOf<typeof SppDetailsRec>;

export const toSppDetails = (row: OfferRow): SppDetailsRec =>
  SppDetailsRec({
    ...row,
    LocalJ4yId: row.Id,
    IsOnlyWithZivmoraCard: row.IsOnlyWithKxCard,
    ReferencePricePercentageDiscount: row.DiscountToReferencePrices,
  });
