import { decipher, encipher } from '../../platform/cipher.ts';
import { report } from '../../runtime/work/failures.ts';

/** No card number begins like this, so a stored text tells whether it is enciphered. */
const mark = 'card:';

/** Enciphers a card number, so that it does not lie on the phone in plain digits. */
export const OfferAdd = async (text: string): Promise<string> => mark + (await encipher(text));

/**
 * The number behind a stored text. A text that was never enciphered is the number itself; one that this
 * phone cannot read gives nothing, since a till must not be shown a wrong number.
 */
export async function OfferReturn(stored: string): Promise<string> {
  if (!stored.startsWith(mark)) return stored;
  try {
    return await decipher(stored.slice(mark.length));
  } catch {
    report(new Error('the stored card number is unreadable'), 'OfferReturn');
    return '';
  }
}
