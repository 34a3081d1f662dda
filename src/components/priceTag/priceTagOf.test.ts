/*
 * Checks how a price is split into digits, and which header each kind of price tag gets.
 */
import { expect, test } from 'vitest';
import { PriceTagType } from '../../model/offers/PriceTagType.ts';
import { priceTagOf, splitPrice } from './priceTagOf.ts';

// Digits are cut, not rounded: 12.345 keeps "34", and 0.999 does not become 1. Missing decimals
// are filled with zeros, so 3 gives "00".
test.each([
  { price: 4.5, digits: '4 50' },
  { price: 3, digits: '3 00' },
  { price: 0.99, digits: '0 99' },
  { price: 0.05, digits: '0 05' },
  { price: 12.345, digits: '12 34' },
  { price: 0.999, digits: '0 99' },
  { price: 1299, digits: '1299 00' },
  { price: 0, digits: '0 00' },
])('$price is written $digits', ({ price, digits }) => {
  const { integerValue, decimalValue } = splitPrice(price);
  expect(`${integerValue} ${decimalValue}`).toBe(digits);
});

const offer = { PromoPrice: 4.99, RegularPrice: 6.5, TagTopLine: 'Przy zakupie 2', TagBottomLine: 'Taniej' };

test.each([
  { kind: 'directPromoPriceTag', header: '6,50', isStruck: true },
  { kind: 'regularPriceTag', header: '', isStruck: false },
  { kind: 'comboPriceTag', header: 'Przy zakupie 2', isStruck: false },
  { kind: 'of a later version', header: 'Przy zakupie 2', isStruck: false },
])('above the price of a $kind stands "$header"', ({ kind, header, isStruck }) => {
  // A name that is no key of `PriceTagType` gives undefined, and 99 then plays the unknown kind,
  // which keeps its top line.
  const PriceTagTypeId = PriceTagType[kind as keyof typeof PriceTagType] ?? 99;
  // Compares only the fields named here; the digits are covered by the table above.
  expect(priceTagOf({ ...offer, PriceTagTypeId, MarketingUnit: '500 g' })).toMatchObject({
    HeaderText: header,
    HeaderTextIsStrikethrough: isStruck,
    Unit: '/ 500 g',
    FooterText: 'Taniej',
  });
});
