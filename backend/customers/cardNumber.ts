/** Thirteen digits, the last of which checks the others, as on every article that a till reads. */
export function cardNumber(customerId: number): string {
  const digits = `29900${String(customerId).padStart(7, '0')}`;
  return digits + checkDigit(digits);
}

/** The digits weigh 1 and 3 in turn, from the left. */
export function checkDigit(digits: string): number {
  const sum = [...digits].reduce((total, digit, at) => total + Number(digit) * (at % 2 ? 3 : 1), 0);
  return (10 - (sum % 10)) % 10;
}
