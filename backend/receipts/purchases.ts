import { dateOf, today } from '../calendar.ts';
import type { Customer } from '../customers/customers.ts';
import type { Both } from '../inLanguage.ts';
import { personOf } from '../people.ts';
import type { Product } from '../products/Product.ts';
import { forSale } from '../products/products.ts';
import { type Store, stores } from '../stores/stores.ts';
import { isTradeFree } from '../stores/tradeFreeDays.ts';
import { dice } from './dice.ts';

export interface Line {
  product: Product;
  /** Pieces, or kilograms of what is weighed. */
  quantity: number;
  /** All amounts are in grosze. */
  total: number;
  saved: number;
}

/** What a customer bought at one time. */
export interface Purchase {
  id: string;
  day: number;
  /** The till's own clock: "2024-06-28 14:05". */
  fiscalDate: string;
  store: Store;
  lines: Line[];
  payment: Both;
}

/** How many days the example purchases reach back. */
const daysKept = 2 * 365;
const card: Both = ['Karta płatnicza', 'Payment card'];
const payments: readonly Both[] = [card, card, ['BLIK', 'BLIK'], ['Gotówka', 'Cash']];

const twoDigits = (number: number) => String(number).padStart(2, '0');

function line(roll: (sides: number) => number): Line {
  const product = forSale[roll(forSale.length)] as Product;
  const quantity = product.size === 'kg' ? (150 + roll(1600)) / 1000 : 1 + Math.max(0, roll(6) - 3);
  const total = Math.round(product.price * quantity);
  return { product, quantity, total, saved: roll(3) ? 0 : Math.round((total * (10 + roll(30))) / 100) };
}

type Buyer = Pick<Customer, 'id'>;
type Roll = ReturnType<typeof dice>;

const storesIn = Map.groupBy(
  stores.filter(({ isActive }) => isActive),
  ({ city }) => city,
);

/** A random basket, mostly from the same store. */
export function purchase(id: string, day: number, buyer: Buyer, roll: Roll): Purchase {
  const nearby = storesIn.get(personOf(buyer)?.storeIn || 'Warszawa') ?? [];
  return {
    id,
    day,
    fiscalDate: `${dateOf(day)} ${twoDigits(7 + roll(14))}:${twoDigits(roll(60))}`,
    store: nearby[roll(4) ? 0 : roll(nearby.length)] as Store,
    lines: Array.from({ length: 2 + roll(14) }, () => line(roll)),
    payment: payments[roll(payments.length)] ?? card,
  };
}

/**
 * The purchase of this day, if there was one: about every third day on which shops may open. It is the same on every
 * call, so that a receipt is found again by its id.
 */
function purchaseOn(day: number, buyer: Buyer): Purchase | undefined {
  const roll = dice(day * 10_000 + buyer.id);
  return isTradeFree(day) || roll(3) ? undefined : purchase(`${day}${buyer.id}`, day, buyer, roll);
}

/** The customer's example purchases, the latest first. */
export function purchasesOf(buyer: Buyer): Purchase[] {
  const { daysSinceShopping } = personOf(buyer) ?? {};
  if (daysSinceShopping === undefined) return [];
  return Array.from(
    { length: daysKept - daysSinceShopping },
    (_, at) => today() - daysSinceShopping - at,
  ).flatMap((day) => purchaseOn(day, buyer) ?? []);
}
