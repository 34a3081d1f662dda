import type { SharedPicture } from '../../platform/files/sharing.ts';

/** The first byte of each kind of picture that is shown in the app. */
const kinds: Record<number, string> = { 137: 'png', 255: 'jpeg', 71: 'gif', 82: 'webp', 60: 'svg+xml' };

/** A picture as a file that other programs can open. */
export function pictureFile(name: string, content: Uint8Array): SharedPicture {
  const kind = kinds[content[0] ?? 0];
  if (!kind) throw new Error(`the picture of ${name} is none`);
  // A name with slashes would be a path.
  const bare = name.replace(/[^\p{L}\d]+/gu, '-');
  return { name: `${bare}.${kind.replace('+xml', '')}`, type: `image/${kind}`, content };
}
