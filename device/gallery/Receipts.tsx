/*
 * Shows the list of receipts and the details of one, both from the same few purchases of the first
 * person. The list turns each purchase into a row and groups the rows by month, then adds the
 * states of the button for more and of an empty list. The details use the first purchase and put
 * an invented product before its own, to try a long name and large amounts.
 */
import { firstId } from '../../backend/people.ts';
import { purchasesOf } from '../../backend/receipts/purchases.ts';
import { listed, receiptOf } from '../../backend/receipts/receiptOf.ts';
import { ContactUs } from '../../src/components/ContactUs.tsx';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { ReceiptError } from '../../src/receipts/details/ReceiptError.tsx';
import { ReceiptProducts } from '../../src/receipts/details/ReceiptProducts.tsx';
import { ReceiptSums } from '../../src/receipts/details/ReceiptSums.tsx';
import { Savings } from '../../src/receipts/details/Savings.tsx';
import { groupByMonth } from '../../src/receipts/list/groupByMonth.ts';
import { MoreReceipts } from '../../src/receipts/list/MoreReceipts.tsx';
import { ReceiptListEmpty } from '../../src/receipts/list/ReceiptListEmpty.tsx';
import { ReceiptMonth } from '../../src/receipts/list/ReceiptMonth.tsx';
import { currentLocale, texts } from '../../src/runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    list: 'Lista paragonów',
    receipt: 'Paragon',
    long: 'Jaja z wolnego wybiegu, rozmiar M, 10 szt.',
  },
  'en-001': { list: 'List of receipts', receipt: 'Receipt', long: 'Free-range eggs, size M, 10 pieces' },
});

/**
 * Read once when the module loads and shared by both pages, so they agree on the purchases. There
 * are ten at most, and fewer if the person has fewer.
 */
const purchases = purchasesOf({ id: firstId }).slice(0, 10);
const nothing = () => {};

/**
 * The three MoreReceipts differ in one flag each: at rest, loading and failed. The states stand
 * together here, so neither a wait nor an error has to be brought about.
 */
export const ReceiptLists = () => (
  <Layout_Zivrana title={t.list}>
    <div class="receipt-list">
      {groupByMonth(purchases.map((purchase) => listed(purchase, false, 1))).map((month) => (
        <ReceiptMonth key={month.MonthName} {...month} />
      ))}
      <MoreReceipts IsDataLoading={false} hasFailed={false} SeeMoreOnClick={nothing} />
      <MoreReceipts IsDataLoading hasFailed={false} SeeMoreOnClick={nothing} />
      <MoreReceipts IsDataLoading={false} hasFailed SeeMoreOnClick={nothing} />
      <ReceiptListEmpty isComplete={false} />
      <ReceiptListEmpty isComplete />
    </div>
  </Layout_Zivrana>
);

export function Receipt() {
  const [purchase] = purchases;
  // Without a purchase there is no receipt to build, so the page stays empty.
  if (!purchase) return null;
  const receipt = receiptOf(purchase, { locale: currentLocale.value });
  // The numbers agree with each other: 1.234 * 1000 = 1234. The quantity has three decimals and
  // the sum four digits, which tries the width of the columns.
  const expensive = { Name: t.long, VatType: 'C', Quantity: 1.234, Price: 1000, Total: 1234 };
  return (
    <Layout_Zivrana title={t.receipt}>
      <div class="stack">
        <Savings Discount={1234.5} />
        <ReceiptProducts items={[expensive, ...receipt.PositionItems]} />
        <ReceiptSums {...receipt} />
        <ContactUs />
        <ReceiptError />
      </div>
    </Layout_Zivrana>
  );
}
