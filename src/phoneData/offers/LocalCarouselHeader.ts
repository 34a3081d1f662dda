import type { Language } from '../../model/configuration/Language.ts';
import { table } from '../../runtime/database/table.ts';
import { boolean, dateTime, integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalCarouselHeaderRec = record('LocalCarouselHeaderRec', {
  Id: longInteger(),
  CarouselId: longInteger(),
  ImageURL: text(),
  PublicationStartDate: dateTime(),
  PublicationEndDate: dateTime(),
  Order: integer(),
  IsActive: boolean(),
  SynchronizationTime: dateTime(),
  LanguageId: integer<Language>(),
  /** Opens when the header's picture is tapped. */
  ExternalURL: text(),
  Title: text(),
});
export type LocalCarouselHeaderRec = RecordOf<typeof LocalCarouselHeaderRec>;

export const LocalCarouselHeader = table('LocalCarouselHeader', {
  physicalName: 'OSUSR_gum_LocalCarouselHeader',
  record: LocalCarouselHeaderRec,
  belongsTo: 'customer',
});
