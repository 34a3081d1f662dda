import { decimal, list, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A line of the receipt. */
export const PositionItemDTORec = record('PositionItemDTORec', {
  Name: text(),
  /** The letter of its tax rate. */
  VatType: text(),
  Quantity: decimal(),
  Price: decimal(),
  Total: decimal(),
});
export type PositionItemDTORec = RecordOf<typeof PositionItemDTORec>;

/** What was sold at one tax rate. */
export const SalesInVatItemDTORec = record('SalesInVatItemDTORec', {
  VatType: text(),
  /** In percent. */
  Rate: decimal(),
  Net: decimal(),
  Vat: decimal(),
  Gross: decimal(),
});

export const PaymentItemDTORec = record('PaymentItemDTORec', {
  Value: decimal(),
  Name: text(),
  Guid: text(),
  PaymentType: text(),
});

export const SummaryDTORec = record('SummaryDTORec', {
  /** What was paid. */
  Total: decimal(),
  TotalVat: decimal(),
});

/** A whole receipt. */
export const ReceiptDetailsDTORec = record('ReceiptDetailsDTORec', {
  Id: text(),
  /** The till's own clock: "2024-06-28 14:05". */
  FiscalDate: text(),
  /** What the shopper saved. */
  Discount: decimal(),
  PositionItems: list(PositionItemDTORec),
  SalesInVatItems: list(SalesInVatItemDTORec),
  PaymentItems: list(PaymentItemDTORec),
  Summary: SummaryDTORec,
});
export type ReceiptDetailsDTORec = RecordOf<typeof ReceiptDetailsDTORec>;
