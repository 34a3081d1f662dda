import { moneyText } from '../../common/amountText.ts';
import type { ReceiptDetailsDTORec } from '../../model/receipts/ReceiptDetailsDTORec.ts';
import { texts } from '../../runtime/values/texts.ts';
import './receiptDetails.css';

const t = texts({
  'pl-PL': { paid: 'Zapłacono', vat: 'Podatek VAT', at: 'od' },
  'en-001': { paid: 'Paid', vat: 'VAT', at: 'on' },
});

const Row = ({ label, amount }: { label: string; amount: number }) => (
  <div class="row">
    <dt class="grow">{label}</dt>
    <dd>{moneyText(amount)}</dd>
  </div>
);

/** What was paid and how, and the taxes in it. */
export const ReceiptSums = ({ Summary, PaymentItems, SalesInVatItems }: ReceiptDetailsDTORec) => (
  <dl class="receipt-sums">
    <Row label={t.paid} amount={Summary.Total} />
    {PaymentItems.map(({ Guid, Name, Value }) => (
      <Row key={Guid} label={Name} amount={Value} />
    ))}
    {SalesInVatItems.map(({ VatType, Rate, Gross, Vat }) => (
      <Row key={VatType} label={`${t.vat} ${VatType} (${Rate}%) ${t.at} ${moneyText(Gross)}`} amount={Vat} />
    ))}
  </dl>
);
