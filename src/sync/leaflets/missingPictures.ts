import {
  GetLocalLeafleatGalleries,
  type LocalLeafletGalleryRec,
} from '../../phoneData/leaflets/LocalLeafletGallery.ts';
import { type PictureKind, pictureKinds } from './pictureKinds.ts';

export interface MissingPicture {
  page: LocalLeafletGalleryRec;
  kind: PictureKind;
}

/** The pictures of a leaflet that the phone lacks, in the order of the pages. */
export async function missingPictures(LocalLeafletId: number): Promise<MissingPicture[]> {
  const pages = await GetLocalLeafleatGalleries(LocalLeafletId);
  return pages
    .sort((one, other) => one.Index - other.Index)
    .flatMap((page) =>
      Object.values(pictureKinds)
        .filter((kind) => page[kind.address] && !page[kind.isStored])
        .map((kind) => ({ page, kind })),
    );
}

/** A picture that has failed so often is given up, and its leaflet with it. */
const mostTries = 10;

export async function CheckForRetryOrError(LocalLeafletId: number) {
  const missing = await missingPictures(LocalLeafletId);
  const IsError = missing.some(({ page, kind }) => page[kind.tries] >= mostTries);
  return { IsRetry: missing.length > 0 && !IsError, IsError };
}
