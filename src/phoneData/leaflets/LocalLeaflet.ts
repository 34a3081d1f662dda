import { table } from '../../runtime/database/table.ts';
import {
  boolean,
  dateTime,
  integer,
  list,
  longInteger,
  reference,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { LocalLeafletGalleryRec } from './LocalLeafletGallery.ts';

export const LocalLeafletRec = record('LocalLeafletRec', {
  Id: longInteger(),
  LeafletId: longInteger(),
  /** The version's own id: screens, offers and the synchronisation know a leaflet by it. */
  VersionId: longInteger(),
  Status: text(),
  LeaftetName: text(),
  VersionName: text(),
  TypeOfLeafletId: longInteger(),
  PublicationStartDate: dateTime(),
  PublicationEndDate: dateTime(),
  LeafletStartDate: dateTime(),
  LeafletEndDate: dateTime(),
  LastChange: dateTime(),
  CreatedBy: reference(integer()),
  CreatedOn: dateTime(),
  IsAvailbleFor18Old: boolean(),
  SychronizedAt: dateTime(),
  FirstPageUrl: text(),
  TypeCode: text(),
  /** Every page's picture is on the phone. */
  IsReady: boolean(),
  /** The download of the pictures has failed for good. */
  IsError: boolean(),
  /** What the outside viewer needs to show the leaflet. */
  AdobeDocumentAsset: text(),
  AdobeDocumentConfig: text(),
  LeafletWeekName: text(),
  LeafletWeekId: text(),
});
export type LocalLeafletRec = RecordOf<typeof LocalLeafletRec>;

export const LocalLeaflet = table('LocalLeaflet', {
  physicalName: 'OSUSR_36c_LocalLeaflet',
  record: LocalLeafletRec,
  belongsTo: 'customer',
});

/** A leaflet with its pages, as it comes from the back end. */
export const LeafleatStructRec = record('LeafleatStructRec', {
  Leafleat: LocalLeafletRec,
  Pictures: list(LocalLeafletGalleryRec),
});
export type LeafleatStructRec = RecordOf<typeof LeafleatStructRec>;
