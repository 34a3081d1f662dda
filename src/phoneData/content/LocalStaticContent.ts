import { table } from '../../runtime/database/table.ts';
import { binary, boolean, dateTime, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalStaticContentRec = record('LocalStaticContentRec', {
  Id: longInteger(),
  AttributeId: longInteger(),
  Description: text(),
  ImageUrl: text(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  ImageData: binary(),
  ExternalURL: text(),
  /** A tap on the content opens `ExternalURL`. */
  IsRedirectToExternalURL: boolean(),
});
export type LocalStaticContentRec = RecordOf<typeof LocalStaticContentRec>;

/** Texts and pictures of the back office for offer attributes, one row an attribute. */
export const LocalStaticContent = table('LocalStaticContent', {
  physicalName: 'OSUSR_gum_LocalStaticContent',
  record: LocalStaticContentRec,
  belongsTo: 'phone',
});

export const SaveStaticContent = (contents: readonly LocalStaticContentRec[]) =>
  LocalStaticContent.createOrUpdateAll(contents);
