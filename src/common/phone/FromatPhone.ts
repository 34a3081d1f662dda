import { withCallingCode } from './withCallingCode.ts';

/** Calling codes have one to three digits, and none begins with another one. */
const callingCode = /^(?:1|7|2[07]|3[0-469]|4[013-9]|5[1-8]|6[0-6]|8[1246]|9[0-58]|\d{3})/;

/** Groups of three digits; the last one has two to four. */
const groups = /\d{3}(?=\d{2})|\d+/g;

/** No line breaks inside a number. */
const blank = '\u00a0';

/** Writes a phone number as people do: "+48 500 000 001". */
export function FromatPhone(Phone: string): string {
  const digits = withCallingCode(Phone);
  const [code = ''] = callingCode.exec(digits) ?? [];
  const number = digits.slice(code.length).match(groups);
  return number ? `+${[code, ...number].join(blank)}` : Phone;
}
