import { boolean, decimal, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// What the back end's receipt service gives for a list. It turns it into the list's own records: the app
// never builds or reads one of these.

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
