import { GetLocalLeafleatGalleries } from '../../store/leaflets/LocalLeafletGallery.ts';

/** A page has two pictures: the page itself, and a small one for the strip below it. */
const kinds = [
  { address: 'MainUrl', isStored: 'IsMainSynced', tries: 'MainDwnldTryCount', fileName: '' },
  { address: 'ThumbUrl', isStored: 'IsThumbSynced', tries: 'ThumbDwnldTryCount', fileName: '-thumb' },
] as const;

export interface MissingPicture {
  LocalLeafletGalleryId: number;
  URL: string;
  tries: number;
  /** The columns of the page's row that tell about this picture. */
  kind: (typeof kinds)[number];
}

/** The pictures of a leaflet that the phone lacks, in the order of the pages. */
export async function missingPictures(LocalLeafletId: number): Promise<MissingPicture[]> {
  const pages = await GetLocalLeafleatGalleries(LocalLeafletId);
  return pages
    .sort((one, other) => one.Index - other.Index)
    .flatMap((page) =>
      kinds
        .filter((kind) => page[kind.address] && !page[kind.isStored])
        .map((kind) => ({
          LocalLeafletGalleryId: page.Id,
          URL: page[kind.address],
          tries: page[kind.tries],
          kind,
        })),
    );
}

/** A picture that has failed so often is given up, and its leaflet with it. */
const mostTries = 10;

export async function CheckForRetryOrError(LocalLeafletId: number) {
  const missing = await missingPictures(LocalLeafletId);
  const IsError = missing.some(({ tries }) => tries >= mostTries);
  return { IsRetry: missing.length > 0 && !IsError, IsError };
}
