/*
 * Lays a receipt out as lines of text and has `tillRoll` draw them as a PDF. The amounts come from
 * `receiptOf`, so they agree with the receipt that the app shows, and only the address is read
 * from the purchase itself.
 */
import { amountText, numberText } from '../../src/common/amountText.ts';
import type { Customer } from '../customers/customers.ts';
import type { Purchase } from './purchases.ts';
import { receiptOf } from './receiptOf.ts';
import { lineWidth, tillRoll } from './tillRoll.ts';

const rule = '-'.repeat(lineWidth);
/**
 * "ZIVRANA" has 7 characters, so (42 - 7) >> 1 puts 17 spaces before it. `repeat` throws on a
 * negative count, hence the lower limit of 0.
 */
const centred = (text: string) => ' '.repeat(Math.max(0, (lineWidth - text.length) >> 1)) + text;
/**
 * Fills the line exactly: with an `end` of 6 characters, the text is cut to 35 and padded to 36,
 * so at least one space stays between them.
 */
const row = (text: string, end: string) =>
  text.slice(0, lineWidth - end.length - 1).padEnd(lineWidth - end.length) + end;

/** The receipt as the till printed it. */
export function receiptPdf(purchase: Purchase, customer: Customer): Uint8Array {
  const receipt = receiptOf(purchase, customer);
  const { street, zip, city } = purchase.store;
  return tillRoll([
    centred('ZIVRANA'),
    centred(`ul. ${street}, ${zip} ${city}`),
    '',
    centred('PARAGON FISKALNY'),
    row(receipt.FiscalDate, `nr ${receipt.Id}`),
    rule,
    ...receipt.PositionItems.flatMap(({ Name, Quantity, Price, Total, VatType }) => [
      Name.slice(0, lineWidth),
      row(`  ${numberText(Quantity)} x ${amountText(Price)}`, `${amountText(Total)} ${VatType}`),
    ]),
    rule,
    row('Rabaty', amountText(-receipt.Discount)),
    ...receipt.SalesInVatItems.flatMap(({ VatType, Rate, Gross, Vat }) => [
      row(`Sprzedaż opodatkowana ${VatType}`, amountText(Gross)),
      row(`PTU ${VatType} ${Rate}%`, amountText(Vat)),
    ]),
    rule,
    row('SUMA PLN', amountText(receipt.Summary.Total)),
    ...receipt.PaymentItems.map(({ Name, Value }) => row(Name, amountText(Value))),
    '',
    centred('Dziękujemy i zapraszamy ponownie'),
  ]);
}
