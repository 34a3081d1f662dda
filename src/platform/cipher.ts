import { binary } from '../runtime/values/fields.ts';
import { cipherKey, cipherName } from './cipherKey.ts';

const base64 = binary();

/** Enciphers a text, so that only this phone can read it. */
export async function encipher(text: string): Promise<string> {
  const { key, iv } = await cipherKey();
  const enciphered = await crypto.subtle.encrypt(
    { name: cipherName, iv },
    key,
    new TextEncoder().encode(text),
  );
  return base64.toJson(new Uint8Array(enciphered)) as string;
}

/** Fails for what was enciphered with another key. */
export async function decipher(text: string): Promise<string> {
  // The key is looked up while the text is read.
  const lookup = cipherKey();
  const bytes = base64.parse(text) ?? new Uint8Array();
  const { key, iv } = await lookup;
  const deciphered = await crypto.subtle.decrypt({ name: cipherName, iv }, key, bytes as BufferSource);
  // Another key may give something, but no text.
  return new TextDecoder('utf-8', { fatal: true }).decode(deciphered);
}
