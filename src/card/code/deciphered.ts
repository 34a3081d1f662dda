import { cardCopy } from '../../phoneData/customer/cardCopy.ts';
import { OfferReturn } from '../../phoneData/customer/cardNumberCipher.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';

const known = new Map<string, string>();

/** What a stored text says, if it was read before: then nobody waits for the cipher again. */
export const knownText = (stored: string) => known.get(stored) ?? '';

export async function readStored(stored: string): Promise<string> {
  const text = knownText(stored) || (await OfferReturn(stored));
  known.set(stored, text);
  return text;
}

/** Reads the card before its first screen is drawn: there it must not be missing for a moment. */
export const readCard = () =>
  Promise.all([cardCopy.CardNumber.peek(), Zivrana.QRImage.peek()].map(readStored));
