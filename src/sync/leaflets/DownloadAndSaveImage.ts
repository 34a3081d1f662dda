import { fileStore } from '../../platform/files/files.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { trace } from '../../runtime/work/trace.ts';
import {
  LocalLeafletGallery,
  type LocalLeafletGalleryRec,
} from '../../store/leaflets/LocalLeafletGallery.ts';
import { writing } from '../queue/writing.ts';
import type { MissingPicture } from './missingPictures.ts';

const timeLimit = 60_000;

/** Brings one picture onto the phone. A failure is counted, unless it is the connection's. */
export async function DownloadAndSaveImage(picture: MissingPicture, directory: string): Promise<void> {
  const reader = signedInUser.peek();
  try {
    const content = await download(picture.URL);
    if (signedInUser.peek() === reader) await SaveImageToStorage(picture, directory, content);
  } catch (failure) {
    trace('DownloadAndSaveImage', picture.URL, failure);
    if (isOnline.peek()) await changePage(picture, { [picture.kind.tries]: picture.tries + 1 });
  }
}

async function download(URL: string): Promise<Blob> {
  const response = await fetch(URL, { signal: AbortSignal.timeout(timeLimit) });
  const content = await response.blob();
  // A hotel's network answers everything with a page of its own.
  if (!response.ok || content.type.startsWith('text/')) throw new Error(`no picture: ${response.status}`);
  return content;
}

/** The file is named after the page's row, which no later version of the leaflet shares. */
const SaveImageToStorage = (picture: MissingPicture, directory: string, content: Blob) =>
  writing(async () => {
    const { address, isStored, fileName } = picture.kind;
    const path = `${directory}/${picture.LocalLeafletGalleryId}${fileName}`;
    await (await fileStore())?.write(path, content);
    await changePage(picture, { [address]: path, [isStored]: true });
  });

const changePage = (picture: MissingPicture, columns: Partial<LocalLeafletGalleryRec>) =>
  LocalLeafletGallery.change(columns, LocalLeafletGallery.column.Id.is(picture.LocalLeafletGalleryId));
