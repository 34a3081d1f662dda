import { DateToLongMonthAndYearText } from '../../common/longDates.ts';
import { groupBy } from '../../runtime/values/groupBy.ts';
import { ItemReceiptRec, type ReceiptItemRec, ReceiptMonthGroupRec } from './receiptListRecords.ts';

const newestFirst = (one: ReceiptItemRec, other: ReceiptItemRec) =>
  one.FiscalDate < other.FiscalDate ? 1 : -1;

/** Groups the receipts by month. Months and receipts are sorted, the newest first. */
export function groupByMonth(receipts: Iterable<ReceiptItemRec>): ReceiptMonthGroupRec[] {
  const months = groupBy([...receipts].sort(newestFirst), ({ FiscalDate }) => FiscalDate.slice(0, 7));
  return Array.from(months, ([month, ofMonth]) =>
    ReceiptMonthGroupRec({
      MonthName: DateToLongMonthAndYearText(`${month}-01`),
      TotalPromo: ofMonth.reduce((total, { Discount }) => total + Discount, 0),
      List: ofMonth.map((receipt) => ItemReceiptRec({ ...receipt, DateTimeText: receipt.FiscalDate })),
      Month: Number(month.slice(5)),
      Year: Number(month.slice(0, 4)),
    }),
  );
}
