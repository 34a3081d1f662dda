import { amountText, numberText } from '../../common/amountText.ts';
import type { PositionItemDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { texts } from '../../runtime/values/texts.ts';
import './receiptDetails.css';

/** A line of the table, as it reads: "Bananen B 0,734 × 5,99 4,40". */
const ReceiptProductRec = record('ReceiptProductRec', {
  Name: text(),
  Type: text(),
  Amount: text(),
  Multiple: text('×'),
  Price: text(),
  Total: text(),
});
type ReceiptProductRec = RecordOf<typeof ReceiptProductRec>;

const toRow = ({ Name, VatType, Quantity, Price, Total }: PositionItemDTORec) =>
  ReceiptProductRec({
    Name,
    Type: VatType,
    Amount: numberText(Quantity),
    Price: amountText(Price),
    Total: amountText(Total),
  });

const t = texts({
  'pl-PL': {
    Name: 'Produkt',
    Type: 'Stawka VAT',
    Amount: 'Ilość',
    Multiple: 'razy',
    Price: 'Cena',
    Total: 'Razem',
  },
  'en-001': {
    Name: 'Product',
    Type: 'VAT rate',
    Amount: 'Quantity',
    Multiple: 'times',
    Price: 'Price',
    Total: 'Total',
  },
});

const columns = Object.keys(ReceiptProductRec.fields) as (keyof ReceiptProductRec)[];

/** What was bought, line by line. */
export const ReceiptProducts = ({ items }: { items: readonly PositionItemDTORec[] }) => (
  <table class="receipt-products">
    <thead>
      <tr>
        {columns.map((column) => (
          <th key={column}>
            <span class="visually-hidden">{t[column]}</span>
          </th>
        ))}
      </tr>
    </thead>
    <tbody>
      {items.map(toRow).map((row, at) => (
        <tr key={at}>
          {columns.map((column) => (
            <td key={column}>{row[column]}</td>
          ))}
        </tr>
      ))}
    </tbody>
  </table>
);
