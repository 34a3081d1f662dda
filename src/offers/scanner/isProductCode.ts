import { Zivrana } from '../../phoneData/Zivrana.ts';

/** Whether a code looks as the back end wants it. A form that nobody can read lets every code pass. */
export function isProductCode(code: string): boolean {
  try {
    return new RegExp(Zivrana.RegexForBarcodeCheck.value).test(code);
  } catch {
    return true;
  }
}
