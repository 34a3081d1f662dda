/*
 * Declares the records for a paged list of receipts and for the lines of one receipt. A response
 * carries receipts together with the number of pages.
 */
import { PositionItemDTORec } from '../../src/model/receipts/ReceiptDetailsDTORec.ts';
import { boolean, decimal, integer, list, longInteger, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

/**
 * FiscalDate is text, not a date field, so it has to be parsed before dates are calculated with
 * it.
 */
export const ReceiptItemDTORec = record('ReceiptItemDTORec', {
  Id: text(),
  FiscalDate: text(),
  TotalProducts: integer(),
  TotalPromos: integer(),
  Discount: decimal(),
  Amount: decimal(),
  Order: longInteger(),
  IsArchive: boolean(),
  Store: text(),
});

export const ReceiptsResponseDTORec = record('ReceiptsResponseDTORec', {
  Receipts: list(ReceiptItemDTORec),
  NumberOfPages: longInteger(),
});

/** A line of the receipt as its table shows it. */
export const ReceiptProductRec = record('ReceiptProductRec', PositionItemDTORec.fields);
