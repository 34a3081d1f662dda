/** Whole grosze: amounts are decimals, and their sums end in tiny fractions. */
export const inGrosze = (amount: number): number => Math.round(Number((amount * 100).toFixed(6)));

/** An amount without its sign as whole part and two digits: 1234.5 gives "1234" and "50". */
export function splitAmount(amount: number): readonly [whole: string, grosze: string] {
  const digits = String(Math.abs(inGrosze(amount))).padStart(3, '0');
  return [digits.slice(0, -2), digits.slice(-2)];
}

/** "1.234,50", in both languages. */
export function amountText(amount: number): string {
  const [whole, grosze] = splitAmount(amount);
  const sign = inGrosze(amount) < 0 ? '-' : '';
  return `${sign}${whole.replace(/\B(?=(\d{3})+$)/g, '.')},${grosze}`;
}
