/**
 * The digits of a phone number, with the calling code. A Polish number may come without its own: nine digits, and
 * hardly any whole number is as short.
 */
export function withCallingCode(Phone: string): string {
  const digits = Phone.replace(/\D/g, '');
  return digits.length === 9 && !Phone.startsWith('+') ? `48${digits}` : digits;
}
