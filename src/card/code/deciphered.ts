import { OfferReturn } from '../../store/customer/cardNumberCipher.ts';

const known = new Map<string, string>();

/** What a stored text says, if it was read before: then nobody waits for the cipher again. */
export const knownText = (stored: string) => known.get(stored) ?? '';

export async function decipher(stored: string): Promise<string> {
  const text = await OfferReturn(stored);
  known.set(stored, text);
  return text;
}
