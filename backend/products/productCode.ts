/*
 * Derives barcodes from product ids and finds products by them.
 */
import { checkDigit } from '../customers/cardNumber.ts';
import type { Product } from './Product.ts';
import { products } from './products.ts';

/** The digits below a product's barcode. */
export function codeOf({ id }: Product): string {
  // Id 42 gives 590770000042, to which the check digit is added.
  const digits = `5907700${String(id).padStart(5, '0')}`;
  return digits + checkDigit(digits);
}

export const productWithCode = (code: string) => products.find((product) => codeOf(product) === code);
