/*
 * Checks that rows from three lists come out of toSppDetails and toActionDetails with the same
 * field names, and that kindOf falls back on the product's id. The rows share one set of columns,
 * so the results differ only by what each list adds.
 */
import { expect, test } from 'vitest';
import { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';
import { toActionDetails } from './ActionDetailsRec.ts';
import { kindOf } from './kindOf.ts';
import { toSppDetails } from './SppDetailsRec.ts';

/**
 * All three rows are given an `OfferIdExt`, so that its absence from a promotion is the work of
 * toActionDetails.
 */
const common = {
  Id: 7,
  SppId: 70,
  ActionId: 700,
  Name: 'Masło',
  OffersStartDate: '2027-01-11',
  OffersEndDate: '2027-01-17',
  IsOnlyWithKxCard: true,
  OfferIdExt: 'J4U-7',
};
/**
 * The only row with a `CycleId`, by which toActionDetails knows a personal offer.
 */
const personal = LocalJ4yRec({ ...common, CycleId: 3, IsKipplets: true });
const interesting = LocalQormRec({ ...common, ReferencePrice: 6.1, DiscountToReferencePrices: '15' });
const inCarousel = LocalCarouselRec({
  ...common,
  IsIgnoreDate: true,
  Savings: '2 zł',
  LeafletVersionId: 12,
  ReferencePrice: 6.1,
  DiscountToReferencePrices: '15',
});

test('a product has the same fields from every list, and those that only some lists have', () => {
  // toMatchObject compares just the fields that are named, so these parts can be combined for each
  // list.
  const product = { LocalJ4yId: 7, SppId: 70, Name: 'Masło', IsOnlyWithZivmoraCard: true };
  const lowestPrice = { ReferencePrice: 6.1, ReferencePricePercentageDiscount: '15' };
  // The row was given no reference price, and the record has 0 for it. In the same way, missing
  // savings become an empty text below.
  expect(toSppDetails(personal)).toMatchObject({ ...product, IsKipplets: true, ReferencePrice: 0 });
  expect(toSppDetails(interesting)).toMatchObject({ ...product, ...lowestPrice, Savings: '' });
  expect(toSppDetails(inCarousel)).toMatchObject({ ...product, ...lowestPrice, Savings: '2 zł' });
});

test('a promotion has its days and its name, and the id for shake games only if it is personal', () => {
  const promotion = {
    LocalJ4yId: 7,
    ActionId: 700,
    CustomerAppActionName: 'Masło',
    ActionStartDate: '2027-01-11',
    ActionEndDate: '2027-01-17',
  };
  expect(toActionDetails(personal)).toMatchObject({ ...promotion, J4yId: 3, OfferIdExt: 'J4U-7' });
  // Without a cycle, `J4yId` is 0 and the "J4U-7" of the row is dropped.
  expect(toActionDetails(interesting)).toMatchObject({ ...promotion, J4yId: 0, OfferIdExt: '' });
  expect(toActionDetails(inCarousel)).toMatchObject({ ...promotion, OfferIdExt: '', LeafletVersionId: 12 });
});

// A known kind wins, whatever the product's id. For an unknown one the id decides: 7 is above zero
// and makes it a product, 0 makes it a promotion.
test.each([
  { OfferType: 'staticContent', SppId: 7, kind: 'staticContent' },
  { OfferType: 'of tomorrow', SppId: 7, kind: 'spp' },
  { OfferType: 'of tomorrow', SppId: 0, kind: 'action' },
])('an offer called "$OfferType" with the product $SppId is of the kind $kind', ({ kind, ...offer }) => {
  expect(kindOf(offer as Parameters<typeof kindOf>[0])).toBe(kind);
});
