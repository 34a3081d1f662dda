import { cipherIdentifier } from '../../platform/device.ts';
import { binary } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/failures.ts';

const keyLength = 32;
const blockLength = 16;
/** No card number begins like this, so a stored text tells whether it is enciphered. */
const mark = 'card:';
const base64 = binary();

/** Repeats the text until it has the wanted length, and cuts it there. */
export function GenerateKey(Value: string, Lenght: number): string {
  if (!Value) throw new Error('there is no identifier to make a key of');
  return Value.repeat(Math.ceil(Lenght / Value.length)).slice(0, Lenght);
}

const GenerateIV = (Value: string) => GenerateKey([...Value].reverse().join(''), blockLength);

const bytesOf = (text: string) => Uint8Array.from(text, (character) => character.charCodeAt(0));

async function cipher() {
  const identifier = cipherIdentifier();
  const bytes = bytesOf(GenerateKey(identifier, keyLength));
  const key = await crypto.subtle.importKey('raw', bytes, 'AES-CBC', false, ['encrypt', 'decrypt']);
  return { key, algorithm: { name: 'AES-CBC', iv: bytesOf(GenerateIV(identifier)) } };
}

/** Enciphers a card number, so that it does not lie on the phone in plain digits. */
export async function OfferAdd(Value: string): Promise<string> {
  const { key, algorithm } = await cipher();
  const enciphered = await crypto.subtle.encrypt(algorithm, key, bytesOf(Value));
  return mark + base64.toJson(new Uint8Array(enciphered));
}

/**
 * The number behind a stored text. A text that was never enciphered is the number itself; one that this
 * phone cannot read gives nothing, since a till must not be shown a wrong number.
 */
export async function OfferReturn(Offer: string): Promise<string> {
  if (!Offer.startsWith(mark)) return Offer;
  try {
    const { key, algorithm } = await cipher();
    const bytes = base64.parse(Offer.slice(mark.length)) ?? new Uint8Array();
    const number = await crypto.subtle.decrypt(algorithm, key, bytes as BufferSource);
    return String.fromCharCode(...new Uint8Array(number));
  } catch {
    background('OfferReturn', () => Promise.reject(new Error('the stored card number is unreadable')));
    return '';
  }
}
