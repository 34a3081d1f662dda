import { Zivrana } from '../../phoneData/Zivrana.ts';

/** Whether a code matches the back end's pattern. If that is no valid expression, every code does. */
export function isProductCode(code: string): boolean {
  try {
    return new RegExp(Zivrana.RegexForBarcodeCheck.value).test(code);
  } catch {
    return true;
  }
}
