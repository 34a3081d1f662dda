import { fileStore } from '../../platform/files/files.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { trace } from '../../runtime/work/trace.ts';
import { writing } from '../queue/writing.ts';
import type { MissingPicture } from './missingPictures.ts';
import { changePage, pictureFile } from './pictureKinds.ts';

const timeLimit = 60_000;

/** Brings one picture onto the phone. A failure is counted, unless it is the connection's. */
export async function DownloadAndSaveImage(picture: MissingPicture): Promise<void> {
  const { page, kind } = picture;
  const URL = page[kind.address];
  const reader = signedInUser.peek();
  try {
    const content = await download(URL);
    if (signedInUser.peek() === reader) await SaveImageToStorage(picture, content);
  } catch (failure) {
    trace('DownloadAndSaveImage', URL, failure);
    if (isOnline.peek()) await changePage(page.Id, { [kind.tries]: page[kind.tries] + 1 });
  }
}

async function download(URL: string): Promise<Blob> {
  const response = await fetch(URL, { signal: AbortSignal.timeout(timeLimit) });
  const content = await response.blob();
  // A hotel's network answers everything with a page of its own.
  if (!response.ok || content.type.startsWith('text/')) throw new Error(`no picture: ${response.status}`);
  return content;
}

const SaveImageToStorage = ({ page, kind }: MissingPicture, content: Blob) =>
  writing(async () => {
    await (await fileStore())?.write(pictureFile(page, kind), content);
    await changePage(page.Id, { [kind.isStored]: true });
  });
