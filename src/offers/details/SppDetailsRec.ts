import { StockAvailableForStoreRec } from '../../model/offers/StockAvailableForStoreRec.ts';
import { priceColumns, productColumns } from '../../phoneData/offers/offerColumns.ts';
import { boolean, date, decimal, list, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { OfferRow } from './OfferRow.ts';

/** One product at a promotion price, as its card and its page see it, whatever list it stands in. */
export const SppDetailsRec = record('SppDetailsRec', {
  /** The `Id` of the row in its list. */
  LocalJ4yId: longInteger(),
  SppId: longInteger(),
  Name: text(),
  OffersStartDate: date(),
  OffersEndDate: date(),
  IsIgnoreDate: boolean(),
  IsOnlyWithZivmoraCard: boolean(),
  ...priceColumns,
  ...productColumns,
  IsKipplets: boolean(),
  Savings: text(),
  ReferencePrice: decimal(),
  /** In percent. */
  ReferencePricePercentageDiscount: text(),
});
export type SppDetailsRec = RecordOf<typeof SppDetailsRec>;

/** What the page of a product shows: the promotion, and the product's stock. */
export const StockAvailableForStoreSppDetailsTextStockAvailableForStoreListRecord = record(
  'StockAvailableForStoreSppDetailsTextStockAvailableForStoreListRecord',
  {
    DefaultStore: StockAvailableForStoreRec,
    Spp: SppDetailsRec,
    SapIndex: text(),
    ListOfStores: list(StockAvailableForStoreRec),
  },
);

export const toSppDetails = (row: OfferRow): SppDetailsRec =>
  SppDetailsRec({
    ...row,
    LocalJ4yId: row.Id,
    IsOnlyWithZivmoraCard: row.IsOnlyWithKxCard,
    ReferencePricePercentageDiscount: row.DiscountToReferencePrices,
  });
