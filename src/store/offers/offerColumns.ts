import type { OfferType } from '../../model/offers/OfferType.ts';
import { boolean, date, decimal, longInteger, text } from '../../runtime/values/fields.ts';

/** What every list of offers keeps of an offer, whatever kind it is. */
export const offerColumns = {
  Id: longInteger(),
  OfferType: text<OfferType | ''>(),
  SppId: longInteger(),
  ActionId: longInteger(),
  Name: text(),
  OffersStartDate: date(),
  OffersEndDate: date(),
  /** The offer's name outside this system: the shake game tells the won offer by it. */
  OfferIdExt: text(),
  PromoFileName: text(),
  TagTopLine: text(),
  TagBottomLine: text(),
  PriceTagTypeId: longInteger(),
  PromoPrice: decimal(),
  RegularPrice: decimal(),
  IsSeveralRegularPrices: boolean(),
  IsOnlyWithKxCard: boolean(),
  Limits: text(),
  PromoDetails: text(),
  PricePerUnit: text(),
  MixFreely: boolean(),
  SearchCategoryId: longInteger(),
  /** The text before the link to the terms, and where the link leads. */
  AdditionalTermsAndConditionP: text(),
  AdditionalTermsAndConditionU: text(),
  BackgroundColor: text(),

  // Of a product.
  /** The chain's own number of the product. */
  SapIndex: text(),
  ProductUrl: text(),
  MarketingdescriptionPIM: text(),
  AdditionalPromoRulesDescript: text(),
  IsNovelty: boolean(),
  IsStoresWithMeatCounter: boolean(),
  IsStoresWithoutMeatCounter: boolean(),
  MarketingUnit: text(),
  RegularPricePerUnit: text(),
  CountryOfOrigin: text(),
  Allergens: text(),
  Composition: text(),
  ThumbURL: text(),
  ThumbBackgroundColor: text(),

  // Of a promotion action.
  TemplateId: longInteger(),
  Description: text(),
  AdditionalRulesOfTheAction: text(),
  ImageURL: text(),
  FullScreenImageURL: text(),
  GraficalPriceTagURL: text(),
  IsActionActive: boolean(),
  IsImageActive: boolean(),
  Thumbnaillayout: text(),
  FullScreenLayout: text(),
  MainText: text(),
  AdditionalText: text(),
  DayCounterBackgroundColor: text(),
  Discount: text(),
};
