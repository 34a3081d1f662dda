import { LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { UpdateLeafletDwnldStatus } from '../../phoneData/leaflets/leafletActions.ts';
import { fileStore } from '../../platform/files/files.ts';
import { isOnline } from '../../platform/network.ts';
import { signedInUser } from '../../runtime/calls/session.ts';
import { DownloadAndSaveImage } from './DownloadAndSaveImage.ts';
import { CheckForRetryOrError, type MissingPicture, missingPictures } from './missingPictures.ts';

/** How many pictures load at the same time. */
const lanes = 4;

/** Brings a leaflet's pictures onto the phone, and notes in its row whether they are complete. */
export async function DownloadLeafletImages(LocalLeafletId: number): Promise<void> {
  let missing = await missingPictures(LocalLeafletId);
  let before = Number.POSITIVE_INFINITY;
  // Failed pictures are tried again as long as others succeed, and at the next synchronisation.
  while (missing.length > 0 && missing.length < before && isOnline.peek()) {
    before = missing.length;
    await downloadAll(missing);
    missing = await missingPictures(LocalLeafletId);
  }
  const { IsRetry, IsError } = await CheckForRetryOrError(LocalLeafletId);
  await UpdateLeafletDwnldStatus({ LocalLeafletId, IsReady: !IsRetry && !IsError, IsError });
}

async function downloadAll(pictures: readonly MissingPicture[]): Promise<void> {
  // All lanes take from the same list.
  const next = pictures.values();
  const reader = signedInUser.peek();
  const lane = async () => {
    for (const picture of next)
      if (isOnline.peek() && signedInUser.peek() === reader) await DownloadAndSaveImage(picture);
  };
  await Promise.all(Array.from({ length: lanes }, lane));
}

let isRunning = false;

/** Goes on with every leaflet that is not complete yet, one after another. */
export async function downloadMissingPictures(): Promise<void> {
  if (isRunning || !(await fileStore())) return;
  isRunning = true;
  try {
    const leaflets = await LocalLeaflet.rows({ where: { IsReady: false, IsError: false } });
    for (const { Id } of leaflets) await DownloadLeafletImages(Id);
  } finally {
    isRunning = false;
  }
}
