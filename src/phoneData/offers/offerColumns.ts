import type { OfferType } from '../../model/offers/OfferType.ts';
import { boolean, date, decimal, longInteger, text } from '../../runtime/values/fields.ts';

/** What an offer costs, and on which terms. */
export const priceColumns = {
  TagTopLine: text(),
  TagBottomLine: text(),
  PriceTagTypeId: longInteger(),
  PromoPrice: decimal(),
  RegularPrice: decimal(),
  IsSeveralRegularPrices: boolean(),
  Limits: text(),
  PromoDetails: text(),
  PricePerUnit: text(),
  MixFreely: boolean(),
  SearchCategoryId: longInteger(),
  /** The text before the link to the terms, and where the link leads. */
  AdditionalTermsAndConditionP: text(),
  AdditionalTermsAndConditionU: text(),
  BackgroundColor: text(),
};

/** What only a product has. */
export const productColumns = {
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
};

/** What only a promotion action has. */
export const actionColumns = {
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
  IsOnlyWithKxCard: boolean(),
  /** The chain's own number of the product. */
  SapIndex: text(),
  ...priceColumns,
  ...productColumns,
  ...actionColumns,
};
