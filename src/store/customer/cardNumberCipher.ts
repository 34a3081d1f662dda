import { cipherKey, cipherName } from '../../platform/cipherKey.ts';
import { binary } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/failures.ts';

/** No card number begins like this, so a stored text tells whether it is enciphered. */
const mark = 'card:';
const base64 = binary();

/** Enciphers a card number, so that it does not lie on the phone in plain digits. */
export async function OfferAdd(Value: string): Promise<string> {
  const { key, iv } = await cipherKey();
  const enciphered = await crypto.subtle.encrypt(
    { name: cipherName, iv },
    key,
    new TextEncoder().encode(Value),
  );
  return mark + base64.toJson(new Uint8Array(enciphered));
}

/** What stands behind an enciphered text. Another phone cannot tell. */
export async function decipher(text: string): Promise<string> {
  const isFound = cipherKey();
  const bytes = base64.parse(text.slice(mark.length)) ?? new Uint8Array();
  const { key, iv } = await isFound;
  const deciphered = await crypto.subtle.decrypt({ name: cipherName, iv }, key, bytes as BufferSource);
  // Another key may give something, but no text.
  return new TextDecoder('utf-8', { fatal: true }).decode(deciphered);
}

/**
 * The number behind a stored text. A text that was never enciphered is the number itself; one that this
 * phone cannot read gives nothing, since a till must not be shown a wrong number.
 */
export async function OfferReturn(Offer: string): Promise<string> {
  if (!Offer.startsWith(mark)) return Offer;
  try {
    return await decipher(Offer);
  } catch {
    background('OfferReturn', () => Promise.reject(new Error('the stored card number is unreadable')));
    return '';
  }
}
