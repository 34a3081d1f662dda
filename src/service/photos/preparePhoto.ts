import { pictureShrinker } from '../../platform/files/shrinkPicture.ts';
import { binary } from '../../runtime/values/fields.ts';
import { texts } from '../../runtime/values/texts.ts';

const t = texts({
  'pl-PL': {
    wrongType: 'Możesz dodać tylko zdjęcia JPG lub PNG.',
    unreadable: 'Nie udało się odczytać tego zdjęcia. Wybierz inne.',
    tooLarge: 'To zdjęcie jest za duże. Wybierz mniejsze.',
  },
  'en-001': {
    wrongType: 'You can only add photos in JPG or PNG.',
    unreadable: 'This photo cannot be read. Please choose another one.',
    tooLarge: 'This photo is too large. Please choose a smaller one.',
  },
});

export interface Limits {
  /** The types of files that may be picked, separated by commas. */
  Accept: string;
  /** In bytes. */
  MaxFileSize: number;
}

/** A photo as it is sent. */
interface Photo {
  FileSize: number;
  DataURL: string;
}

/** Why a picked file cannot be sent, in words for the customer. */
export class UnfitPhoto extends Error {
  override name = 'UnfitPhoto';
}

/** The longer side of a sent photo, in pixels. */
const side = 1600;

async function shrink(file: Blob): Promise<Blob> {
  const shrinkPicture = await pictureShrinker();
  try {
    return (await shrinkPicture?.(file, side)) ?? file;
  } catch (cause) {
    throw new UnfitPhoto(t.unreadable, { cause });
  }
}

/** Makes a picked photo small, so that it is sent quickly also over a weak connection. */
export async function preparePhoto(file: Blob, { Accept, MaxFileSize }: Limits): Promise<Photo> {
  if (!Accept.split(',').includes(file.type)) throw new UnfitPhoto(t.wrongType);
  const photo = await shrink(file);
  if (photo.size > MaxFileSize) throw new UnfitPhoto(t.tooLarge);
  const content = binary().toJson(new Uint8Array(await photo.arrayBuffer()));
  return { FileSize: photo.size, DataURL: `data:${photo.type};base64,${content}` };
}
