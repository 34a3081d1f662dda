import { fileStore } from '../../platform/files.ts';
import { isOnline } from '../../platform/network.ts';
import { LocalLeaflet } from '../../store/leaflets/LocalLeaflet.ts';
import { DownloadLeafletImages } from './DownloadLeafletImages.ts';

let isRunning = false;

/** Goes on with every leaflet that is not complete yet, one after another. */
export async function downloadMissingPictures(): Promise<void> {
  if (isRunning || !isOnline.peek() || !(await fileStore())) return;
  isRunning = true;
  try {
    const leaflets = await LocalLeaflet.rows({ where: { IsReady: false, IsError: false } });
    for (const { Id } of leaflets) await DownloadLeafletImages(Id);
  } finally {
    isRunning = false;
  }
}
