/*
 * Turns a stored purchase into the records that the app receives: a list entry, the store, or the
 * whole receipt. The sums are made in whole grosze and divided by 100 only on the way out, so no
 * fractions build up. A line's total is the amount before its discount, so what was paid is the
 * totals less the savings. The tax rate follows from the category of the shelf on which the
 * product stands.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import { ReceiptDetailsDTORec } from '../../src/model/receipts/ReceiptDetailsDTORec.ts';
import { StoreDTORec } from '../../src/model/receipts/StoreDTORec.ts';
import type { ReceiptItemRec } from '../../src/receipts/list/receiptListRecords.ts';
import type { Customer } from '../customers/customers.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import type { CategoryName } from '../products/categories.ts';
import { shelves } from '../products/shelves.ts';
import type { Line, Purchase } from './purchases.ts';

const taxes = { A: 23, B: 8, C: 5 };
type Tax = keyof typeof taxes;

const fullyTaxed: CategoryName[] = ['home', 'care', 'family'];

/**
 * Gives each line exactly one rate, so the gross amounts of all rates add up to what was paid. A
 * category that is named neither here nor in `fullyTaxed` falls to C, the lowest rate.
 */
function taxOf({ product }: Line): Tax {
  const { category } = shelves[product.shelf];
  if (fullyTaxed.includes(category)) return 'A';
  return category === 'sweets' || category === 'drinks' ? 'B' : 'C';
}

const sum = (lines: readonly Line[], of: 'total' | 'saved') =>
  lines.reduce((total, line) => total + line[of], 0);

/** Amounts are counted in grosze, and sent in zlotys. */
const zlotys = (grosze: number) => grosze / 100;

function salesAt(tax: Tax, lines: readonly Line[]) {
  const taxed = lines.filter((line) => taxOf(line) === tax);
  const gross = sum(taxed, 'total') - sum(taxed, 'saved');
  // Prices include the tax, so the net amount is divided out and rounded, and the tax is the
  // remainder. At rate B, 1000 grosze give 926 net and 74 tax, which add up to 1000 again.
  const net = Math.round(gross / (1 + taxes[tax] / 100));
  return {
    VatType: tax,
    Rate: taxes[tax],
    Net: zlotys(net),
    Vat: zlotys(gross - net),
    Gross: zlotys(gross),
  };
}

const paid = (lines: readonly Line[]) => zlotys(sum(lines, 'total') - sum(lines, 'saved'));

/** A receipt as the list of the back end has it. */
export const listed = ({ id, fiscalDate, lines, store }: Purchase, IsArchive: boolean, Order: number) =>
  ({
    Id: id,
    FiscalDate: fiscalDate,
    TotalProducts: lines.length,
    TotalPromos: lines.filter(({ saved }) => saved).length,
    Discount: zlotys(sum(lines, 'saved')),
    Amount: paid(lines),
    Order,
    IsArchive,
    Store: store.code,
  }) satisfies ReceiptItemRec;

/** Where the receipt was issued. */
export const storeOf = ({ store }: Purchase) =>
  StoreDTORec({
    Id: store.id,
    Code: store.code,
    Name: `${store.city}, ${store.street}`,
    Street: store.street,
    ZipCode: store.zip,
    City: store.city,
    IsClosed: !store.isActive,
  });

/** A whole receipt, in the customer's language. */
export function receiptOf(
  { id, fiscalDate, lines, payment }: Purchase,
  { locale }: Pick<Customer, 'locale'>,
) {
  const say = (both: Both) => inLanguage(languageOf(locale), both);
  // Rates under which nothing was paid are dropped, so the receipt has no rows of zeros.
  const sales = (Object.keys(taxes) as Tax[]).map((tax) => salesAt(tax, lines)).filter(({ Gross }) => Gross);
  // `TotalVat` turns each tax back into whole grosze before adding, since 0.29 * 100 is slightly
  // less than 29 in floating point.
  return ReceiptDetailsDTORec({
    Id: id,
    FiscalDate: fiscalDate,
    Discount: zlotys(sum(lines, 'saved')),
    PositionItems: lines.map((line) => ({
      Name: say(line.product.name),
      VatType: taxOf(line),
      Quantity: line.quantity,
      Price: zlotys(line.product.price),
      Total: zlotys(line.total),
    })),
    SalesInVatItems: sales,
    PaymentItems: [{ Value: paid(lines), Name: say(payment), Guid: `${id}-1`, PaymentType: payment[1] }],
    Summary: {
      Total: paid(lines),
      TotalVat: zlotys(sales.reduce((total, { Vat }) => total + Math.round(Vat * 100), 0)),
    },
  });
}
