import { fileStore } from '../../platform/files/files.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { LocalLeaflet } from './LocalLeaflet.ts';
import { GetLocalLeafleatGalleries, LocalLeafletGallery } from './LocalLeafletGallery.ts';

const allPictures = 'Leaflets';

/** Where the pictures of a leaflet's pages lie in the file store. */
export const picturesOf = (LocalLeafletId: number) => `${allPictures}/${LocalLeafletId}`;

/** A failure only costs room on the phone: the rows go all the same. */
export const removeLeafletPictures = (directory = allPictures) =>
  tolerate('remove leaflet pictures', async () => (await fileStore())?.removeDirectory(directory));

export async function RemoveLocalLeaflet(LocalLeafletId: number): Promise<void> {
  const pages = await GetLocalLeafleatGalleries(LocalLeafletId);
  await LocalLeafletGallery.deleteEach(pages.map(({ Id }) => Id));
  await LocalLeaflet.delete(LocalLeafletId);
  await removeLeafletPictures(picturesOf(LocalLeafletId));
}

interface DownloadOutcome {
  LocalLeafletId: number;
  IsReady?: boolean;
  IsError?: boolean;
}

export const UpdateLeafletDwnldStatus = (outcome: DownloadOutcome) => {
  const { LocalLeafletId, IsReady = false, IsError = false } = outcome;
  return LocalLeaflet.change({ IsReady, IsError }, LocalLeaflet.column.Id.is(LocalLeafletId));
};
