import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { thousands: '.', point: ',', money: (amount: string) => `${amount}\u00a0zł` },
  'en-001': { thousands: ',', point: '.', money: (amount) => `PLN\u00a0${amount}` },
});

/** Whole grosze: amounts are decimals, and their sums end in tiny fractions. */
export const inGrosze = (amount: number): number => Math.round(Number((amount * 100).toFixed(6)));

/** An amount without its sign as whole part and two digits: 1234.5 gives "1234" and "50". */
export function splitAmount(amount: number): readonly [whole: string, grosze: string] {
  const digits = String(Math.abs(inGrosze(amount))).padStart(3, '0');
  return [digits.slice(0, -2), digits.slice(-2)];
}

/** A number as it is: "0,734", in English "0.734". */
export const numberText = (value: number): string => String(value).replace('.', t.point);

/** "1.234,50", in English "1,234.50". */
export function amountText(amount: number): string {
  const [whole, grosze] = splitAmount(amount);
  const sign = inGrosze(amount) < 0 ? '-' : '';
  return `${sign}${whole.replace(/\B(?=(\d{3})+$)/g, t.thousands)}${t.point}${grosze}`;
}

/** An amount that is written already, with its currency. */
export const withCurrency = (amount: string): string => t.money(amount);

/** "56,75 zł", in English "PLN 56.75". */
export const moneyText = (amount: number): string => withCurrency(amountText(amount));
