import { pictureShrinker } from '../../platform/files/shrinkPicture.ts';
import { binary } from '../../runtime/values/fields.ts';
import { trace } from '../../runtime/work/trace.ts';

/** In pixels: sharp on a tile, and small enough to be stored with the draft. */
const side = 240;

/** A small copy of a photo. When none can be made, it is empty, and the tile shows an icon. */
export async function preview(DataURL: string): Promise<Uint8Array> {
  const photo = binary().parse(DataURL.slice(DataURL.indexOf(',') + 1));
  const shrinkPicture = await pictureShrinker();
  try {
    const small = await shrinkPicture?.(new Blob([new Uint8Array(photo ?? [])]), side);
    return new Uint8Array((await small?.arrayBuffer()) ?? []);
  } catch (failure) {
    trace('preview', 'this photo has none', failure);
    return new Uint8Array();
  }
}
