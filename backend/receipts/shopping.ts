import { dateOf, today } from '../calendar.ts';
import type { Customer } from '../customers/customers.ts';
import { remembered } from '../remembered.ts';
import { dice } from './dice.ts';
import { type Purchase, purchase, purchasesOf } from './purchases.ts';

/** The purchases that journeys have made, by customer: the day, and the till's clock. */
const paid = remembered<Record<number, { day: number; fiscalDate: string }[]>>('paidAtTheTill', () => ({}));

/** The customer buys something now. */
export function shop({ id }: Customer): void {
  const time = new Date().toTimeString().slice(0, 5);
  const visit = { day: today(), fiscalDate: `${dateOf(today())} ${time}` };
  paid.value = { ...paid.value, [id]: [...(paid.value[id] ?? []), visit] };
}

/** Everything that the customer has bought with the card, the latest first. */
export function allPurchasesOf(customer: Customer): Purchase[] {
  const visits = paid.value[customer.id] ?? [];
  const own = visits.map(({ day, fiscalDate }, at) => {
    const id = `${day}${customer.id}${at}`;
    return { ...purchase(id, day, customer, dice(Number(id))), fiscalDate };
  });
  return [...own.reverse(), ...purchasesOf(customer)];
}

/** For so many days a receipt counts as a current one. */
export const currentDays = 90;
export const isArchived = ({ day }: Purchase) => day <= today() - currentDays;

/** Searches only the customer's own purchases, since the id comes from the phone, and only the period that it names. */
export const findPurchase = (customer: Customer, asked: { ReceiptsId: string; IsArchive: boolean }) =>
  allPurchasesOf(customer).find((one) => one.id === asked.ReceiptsId && isArchived(one) === asked.IsArchive);
