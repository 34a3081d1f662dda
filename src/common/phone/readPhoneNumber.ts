import { type PhoneNumber, parsePhoneNumberFromString } from 'libphonenumber-js/mobile';

/**
 * Reads a phone number as people write it: with or without the calling code, with "+" or "00" before it, in
 * any grouping. A number without a calling code belongs to the given one.
 */
export function readPhoneNumber(
  text: string,
  callingCode: string,
  isWhole: boolean,
): PhoneNumber | undefined {
  const written = text.replace('(0)', '').replace(/^[^\d+]*(00)?/, (_, prefix) => (prefix ? '+' : ''));
  if (written.startsWith('+')) return parsePhoneNumberFromString(written);
  const number = parsePhoneNumberFromString(`+${callingCode} ${written}`);
  // While the shopper is still typing, many beginnings look like a short number of another country.
  if (number?.isValid() || !(isWhole || written.startsWith(callingCode))) return number;
  const international = parsePhoneNumberFromString(`+${written}`);
  return international?.isValid() ? international : number;
}
