/*
 * Declares the record of a multipack's regular and promotional prices.
 */
import { decimal, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/**
 * RegularUnitPrice is the one decimal here. PromotionalUnitPrice and PercentageDiscount are texts,
 * so they have to be converted before they are compared or calculated with.
 */
export const MultipackRec = record('MultipackRec', {
  RegularPriceConversion: text(),
  RegularUnitPrice: decimal(),
  RegularPriceDescription: text(),
  RegularPriceXPakPrice: text(),
  UnitPriceDescription: text(),
  PriceDescription: text(),
  MultipackQuantity: text(),
  PromotionalPriceConversion: text(),
  PromotionalUnitPrice: text(),
  PromotionalPriceXPakPrice: text(),
  PercentageDiscount: text(),
  PromotionUnitPriceDescription: text(),
  PromotionalPriceDescription: text(),
});
