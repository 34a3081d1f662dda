import { type NativeShell, nativeShell } from './facility.ts';
import { settled } from './files/files.ts';

/** What texts are enciphered with on this phone, and on no other. */
export interface CipherKey {
  key: CryptoKey;
  iv: Uint8Array<ArrayBuffer>;
  /** It goes with the page, and reads nothing that was stored before. */
  isPassing?: boolean;
}

export const cipherName = 'AES-CBC';
const keyLength = 32;
const blockLength = 16;

/** Repeats the text until it has the wanted length, and cuts it there. */
export function GenerateKey(text: string, length: number): string {
  if (!text) throw new Error('there is no identifier to make a key of');
  return text.repeat(Math.ceil(length / text.length)).slice(0, length);
}

const GenerateIV = (text: string) => GenerateKey([...text].reverse().join(''), blockLength);

const bytesOf = (text: string) => new TextEncoder().encode(text);

/** The phone itself gives the key at every start: a copy of the app's data does not hold it. */
async function keyOfThePhone(shell: NativeShell): Promise<CipherKey> {
  const { identifier } = await shell.nativePromise<{ identifier: string }>('Device', 'getId');
  const bytes = bytesOf(GenerateKey(identifier, keyLength));
  const key = await crypto.subtle.importKey('raw', bytes, cipherName, false, ['encrypt', 'decrypt']);
  return { key, iv: bytesOf(GenerateIV(identifier)) };
}

async function makeKey(): Promise<CipherKey> {
  const algorithm = { name: cipherName, length: keyLength * 8 };
  // No script can read it out, not even this one.
  const key = await crypto.subtle.generateKey(algorithm, false, ['encrypt', 'decrypt']);
  return { key, iv: crypto.getRandomValues(new Uint8Array(blockLength)) };
}

async function keyOfTheBrowser(): Promise<CipherKey> {
  const request = indexedDB.open('keys');
  request.onupgradeneeded = () => request.result.createObjectStore('keys');
  const database = await settled(request);
  const kept = await settled<CipherKey | undefined>(
    database.transaction('keys').objectStore('keys').get('card'),
  );
  if (kept) return kept;
  const made = await makeKey();
  // Written to the disk at once: else a sudden end could take the key of a number that is already stored.
  const writing = database.transaction('keys', 'readwrite', { durability: 'strict' });
  const keys = writing.objectStore('keys');
  // Another window may have been faster.
  const other = await settled<CipherKey | undefined>(keys.get('card'));
  if (other) return other;
  keys.put(made, 'card');
  await new Promise((resolve, reject) => {
    writing.oncomplete = resolve;
    writing.onabort = reject;
  });
  return made;
}

/** For a browser that keeps nothing, or has no room. */
const passingKey = async (): Promise<CipherKey> => ({ ...(await makeKey()), isPassing: true });

/** Shared by the page's first script and the app, so that it is looked up once. */
const shared = globalThis as { cipherKey?: Promise<CipherKey> };

export function cipherKey(): Promise<CipherKey> {
  shared.cipherKey ??= nativeShell ? keyOfThePhone(nativeShell) : keyOfTheBrowser().catch(passingKey);
  return shared.cipherKey;
}
