import { amountText, numberText } from '../../common/amountText.ts';
import type { PositionItemDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { texts } from '../../runtime/values/texts.ts';
import './receiptDetails.css';

/** A line of the table, as it reads: "Bananen B 0,734 × 5,99 4,40". */
const ReceiptProductRec = ({ Name, VatType, Quantity, Price, Total }: PositionItemDTORec) => ({
  Name,
  Type: VatType,
  Amount: numberText(Quantity),
  Multiple: '×',
  Price: amountText(Price),
  Total: amountText(Total),
});

const columns = ['Name', 'Type', 'Amount', 'Multiple', 'Price', 'Total'] as const;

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
      {items.map(ReceiptProductRec).map((row, at) => (
        <tr key={at}>
          {columns.map((column) => (
            <td key={column}>{row[column]}</td>
          ))}
        </tr>
      ))}
    </tbody>
  </table>
);
