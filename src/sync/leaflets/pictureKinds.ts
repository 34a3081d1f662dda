import { LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import {
  LocalLeafletGallery,
  type LocalLeafletGalleryRec,
} from '../../phoneData/leaflets/LocalLeafletGallery.ts';
import { picturesOf } from '../../phoneData/leaflets/leafletActions.ts';

/** A page has two pictures. These columns of its row tell about each. */
export const pictureKinds = {
  page: { address: 'MainUrl', isStored: 'IsMainSynced', tries: 'MainDwnldTryCount', fileName: '' },
  /** For the strip below it. */
  thumbnail: {
    address: 'ThumbUrl',
    isStored: 'IsThumbSynced',
    tries: 'ThumbDwnldTryCount',
    fileName: '-thumb',
  },
} as const;
export type PictureKind = (typeof pictureKinds)[keyof typeof pictureKinds];

/** Named after the page's row, which no later version of the leaflet shares. */
export const pictureFile = ({ LocalLeafletId, Id }: LocalLeafletGalleryRec, { fileName }: PictureKind) =>
  `${picturesOf(LocalLeafletId ?? 0)}/${Id}${fileName}`;

export const changePage = (Id: number, columns: Partial<LocalLeafletGalleryRec>) =>
  LocalLeafletGallery.change(columns, LocalLeafletGallery.column.Id.is(Id));

/** The phone has thrown the file away to make room: it comes again with the next download. */
export async function noteLostPicture(
  page: LocalLeafletGalleryRec,
  { isStored }: PictureKind,
): Promise<void> {
  await changePage(page.Id, { [isStored]: false });
  await LocalLeaflet.change({ IsReady: false }, LocalLeaflet.column.Id.is(page.LocalLeafletId ?? 0));
}
