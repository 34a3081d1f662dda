import { table } from '../../runtime/database/table.ts';
import { binary, boolean, integer, longInteger, reference, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalLeafletGalleryRec = record('LocalLeafletGalleryRec', {
  Id: longInteger(),
  LocalLeafletId: reference(longInteger()),
  /** The page's place in the leaflet. */
  Index: integer(),
  MainUrl: text(),
  IsMainSynced: boolean(),
  MainDwnldTryCount: integer(),
  ThumbUrl: text(),
  IsThumbSynced: boolean(),
  ThumbDwnldTryCount: integer(),
  ThumbBin: binary(),
});
export type LocalLeafletGalleryRec = RecordOf<typeof LocalLeafletGalleryRec>;

/** The pages of the leaflets, with how far the download of their pictures has come. */
export const LocalLeafletGallery = table('LocalLeafletGallery', {
  physicalName: 'OSUSR_36c_LocalLeafletGallery',
  record: LocalLeafletGalleryRec,
  belongsTo: 'customer',
});

export const GetLocalLeafleatGalleries = (LocalLeafletId: number) =>
  LocalLeafletGallery.rows({ where: { LocalLeafletId } });
