/** The designs of price tags. What stands above the price depends on them. */
export const PriceTagType = {
  regularPriceTag: 1,
  nonFoodPriceTag: 2,
  directPromoPriceTag: 3,
  additionalConditionPriceTag: 4,
  comboInoutPriceTag: 5,
  comboPriceTag: 6,
} as const;
export type PriceTagType = (typeof PriceTagType)[keyof typeof PriceTagType];
