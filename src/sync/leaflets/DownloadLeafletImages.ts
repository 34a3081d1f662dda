import { fileStore } from '../../platform/files.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/session.ts';
import { trace } from '../../runtime/trace.ts';
import { LocalLeaflet } from '../../store/leaflets/LocalLeaflet.ts';
import {
  GetLocalLeafleatGalleries,
  LocalLeafletGallery,
  type LocalLeafletGalleryRec,
} from '../../store/leaflets/LocalLeafletGallery.ts';
import { picturesOf, UpdateLeafletDwnldStatus } from '../../store/leaflets/leafletActions.ts';
import { writing } from '../writing.ts';

/** How many pictures load at the same time. */
const lanes = 4;
/** A picture that has failed so often is given up with its leaflet. */
const mostTries = 10;
const timeLimit = 60_000;

interface Picture {
  page: LocalLeafletGalleryRec;
  IsMain: boolean;
}

const addressOf = ({ page, IsMain }: Picture) => (IsMain ? page.MainUrl : page.ThumbUrl);
const triesOf = ({ page, IsMain }: Picture) => (IsMain ? page.MainDwnldTryCount : page.ThumbDwnldTryCount);

/** The pictures that the phone lacks, in the order of the pages. */
async function missingPictures(LocalLeafletId: number): Promise<Picture[]> {
  const pages = await GetLocalLeafleatGalleries(LocalLeafletId);
  return pages
    .sort((one, other) => one.Index - other.Index)
    .flatMap((page) => [
      ...(page.IsMainSynced ? [] : [{ page, IsMain: true }]),
      ...(page.IsThumbSynced ? [] : [{ page, IsMain: false }]),
    ])
    .filter(addressOf);
}

export async function CheckForRetryOrError(LocalLeafletId: number) {
  const missing = await missingPictures(LocalLeafletId);
  const IsError = missing.some((picture) => triesOf(picture) >= mostTries);
  return { IsRetry: missing.length > 0 && !IsError, IsError };
}

/** Brings a leaflet's pictures onto the phone, and says in its row how far that has come. */
export async function DownloadLeafletImages(LocalLeafletId: number): Promise<void> {
  const { VersionId } = await LocalLeaflet.get(LocalLeafletId);
  let missing = await missingPictures(LocalLeafletId);
  let before = Number.POSITIVE_INFINITY;
  // What fails is tried again as long as others come through, and at the next synchronisation.
  while (missing.length > 0 && missing.length < before && isOnline.peek()) {
    before = missing.length;
    await loadAll(missing, picturesOf(VersionId));
    missing = await missingPictures(LocalLeafletId);
  }
  const { IsRetry, IsError } = await CheckForRetryOrError(LocalLeafletId);
  await UpdateLeafletDwnldStatus({ LocalLeafletId, IsReady: !IsRetry && !IsError, IsError });
}

async function loadAll(pictures: readonly Picture[], directory: string): Promise<void> {
  // All lanes take from the same list.
  const next = pictures.values();
  const lane = async () => {
    for (const picture of next) await DownloadAndSaveImage(picture, directory);
  };
  await Promise.all(Array.from({ length: lanes }, lane));
}

async function DownloadAndSaveImage(picture: Picture, directory: string): Promise<void> {
  if (!isOnline.peek()) return;
  const reader = signedInUser.peek();
  try {
    const response = await fetch(addressOf(picture), { signal: AbortSignal.timeout(timeLimit) });
    const content = await response.blob();
    // A hotel's network answers with a page of its own.
    if (!response.ok || content.type.startsWith('text/')) throw new Error(`status ${response.status}`);
    if (signedInUser.peek() === reader) await SaveImageToStorage(picture, directory, content);
  } catch (failure) {
    trace('DownloadAndSaveImage', addressOf(picture), failure);
    if (isOnline.peek()) await countTry(picture);
  }
}

/** The file is named after the page's row, which no later version of the leaflet shares. */
const SaveImageToStorage = ({ page, IsMain }: Picture, directory: string, content: Blob) =>
  writing(async () => {
    const path = `${directory}/${page.Id}${IsMain ? '' : '-thumb'}`;
    await (await fileStore())?.write(path, content);
    await LocalLeafletGallery.change(
      IsMain ? { MainUrl: path, IsMainSynced: true } : { ThumbUrl: path, IsThumbSynced: true },
      LocalLeafletGallery.column.Id.is(page.Id),
    );
  });

const countTry = (picture: Picture) =>
  LocalLeafletGallery.change(
    picture.IsMain
      ? { MainDwnldTryCount: triesOf(picture) + 1 }
      : { ThumbDwnldTryCount: triesOf(picture) + 1 },
    LocalLeafletGallery.column.Id.is(picture.page.Id),
  );
