import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { OfferReturn } from '../../phoneData/customer/cardNumberCipher.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';

const known = new Map<string, string>();

/** The deciphered text, if `readStored` has read it before; else an empty one. */
export const knownText = (stored: string) => known.get(stored) ?? '';

export async function readStored(stored: string): Promise<string> {
  const text = knownText(stored) || (await OfferReturn(stored));
  known.set(stored, text);
  return text;
}

/** Called before the first screen is drawn, so that the card is on it from the start. */
export const readCard = () =>
  Promise.all([cardCopy.CardNumber.peek(), Zivrana.QRImage.peek()].map(readStored));
