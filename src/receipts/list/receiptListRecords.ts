import {
  boolean,
  date,
  decimal,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

const row = {
  Id: required(text()),
  TotalProducts: integer(),
  TotalPromos: integer(),
  Amount: decimal(),
  Order: longInteger(),
  IsArchive: boolean(),
  /** The store's code. */
  Store: text(),
};

/** A receipt as the back end lists it. */
export const ReceiptItemRec = record('ReceiptItemRec', {
  ...row,
  /** The till's own clock: "2024-06-28 14:05". */
  FiscalDate: text(),
  /** What the shopper saved. */
  Discount: decimal(),
});
export type ReceiptItemRec = RecordOf<typeof ReceiptItemRec>;

/** A receipt as the list shows it. */
export const ItemReceiptRec = record('ItemReceiptRec', {
  ...row,
  /** Unchanged, since the back end identifies the receipt by it. */
  DateTimeText: text(),
});
export type ItemReceiptRec = RecordOf<typeof ItemReceiptRec>;

export const ReceiptMonthGroupRec = record('ReceiptMonthGroupRec', {
  MonthName: text(),
  /** What the shopper saved in this month. */
  TotalPromo: decimal(),
  List: list(ItemReceiptRec),
  Month: integer(),
  Year: integer(),
});
export type ReceiptMonthGroupRec = RecordOf<typeof ReceiptMonthGroupRec>;

export const ReceiptsListRec = record('ReceiptsListRec', {
  Receipts: list(ReceiptItemRec),
  NumberOfPages: longInteger(),
});

/** Where the list stands in one of its two periods. */
export const DateDateIntegerIntegerRecord = record('DateDateIntegerIntegerRecord', {
  EndDate: date(),
  StartDate: date(),
  /** The page last asked for, from 1. */
  CurrentPage: integer(),
  /** 0 while it is not known. */
  PageCount: integer(),
});
export type DateDateIntegerIntegerRecord = RecordOf<typeof DateDateIntegerIntegerRecord>;

/** Where the archive lies. The numbers are added as they come: they are negative. */
export const DateIntegerIntegerIntegerRecord = record('DateIntegerIntegerIntegerRecord', {
  /** The archive has no receipts from before this day. */
  InitialDate: date(),
  /** From today to the archive's end. */
  ArchiveDays: integer(),
  /** From there to its beginning. */
  ArchiveYears: integer(),
  /** How many days the current period holds. */
  Days: integer(),
});
export type DateIntegerIntegerIntegerRecord = RecordOf<typeof DateIntegerIntegerIntegerRecord>;
