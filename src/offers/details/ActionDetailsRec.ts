import { actionColumns, priceColumns } from '../../phoneData/offers/offerColumns.ts';
import { boolean, date, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { OfferRow } from './OfferRow.ts';

/** A promotion with its own picture, as its card and its page see it, whatever list it stands in. */
export const ActionDetailsRec = record('ActionDetailsRec', {
  /** The `Id` of the row in its list. */
  LocalJ4yId: longInteger(),
  ActionId: longInteger(),
  PromoFileName: text(),
  CustomerAppActionName: text(),
  ActionStartDate: date(),
  ActionEndDate: date(),
  IsOnlyWithZivmoraCard: boolean(),
  ...priceColumns,
  ...actionColumns,
  /** The cycle of the customer's offers that it belongs to. */
  J4yId: longInteger(),
  OfferIdExt: text(),
  IsKipplets: boolean(),
  LeafletVersionId: longInteger(),
});
export type ActionDetailsRec = RecordOf<typeof ActionDetailsRec>;

export const toActionDetails = (row: OfferRow): ActionDetailsRec =>
  ActionDetailsRec({
    ...row,
    LocalJ4yId: row.Id,
    CustomerAppActionName: row.Name,
    ActionStartDate: row.OffersStartDate,
    ActionEndDate: row.OffersEndDate,
    IsOnlyWithZivmoraCard: row.IsOnlyWithKxCard,
    J4yId: row.CycleId,
    // Every list has this column, but only a personal offer can be the one that a shake game gave.
    OfferIdExt: row.CycleId === undefined ? '' : row.OfferIdExt,
  });
