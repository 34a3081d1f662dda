/*
 * Keeps texts and pictures for attributes in a table on the phone and works out what a single
 * attribute shows. `SaveStaticContent` fills the table and `ClearAllStaticContent` empties it;
 * `GetStaticAttributeContent` reads by `AttributeId` and turns the row's three flags into one
 * content type.
 */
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
});

/**
 * Rows that the list leaves out stay, so a full renewal needs `ClearAllStaticContent` first.
 */
export const SaveStaticContent = (StaticContentList: readonly LocalStaticContentRec[]) =>
  LocalStaticContent.createOrUpdateAll(StaticContentList);
export const ClearAllStaticContent = () => LocalStaticContent.deleteAll();

export const StaticContentType = {
  Description: 'Description',
  Image: 'Image',
  ExternalURL: 'ExternalURL',
} as const;
export type StaticContentType = (typeof StaticContentType)[keyof typeof StaticContentType];

/** What an attribute shows; everything is empty for one without content. */
export async function GetStaticAttributeContent(AttributeId: number) {
  // Without a row the empty record steps in, so callers get empty fields and never undefined.
  const [row = LocalStaticContentRec()] = await LocalStaticContent.rows({ where: { AttributeId } });
  const { Description, ImageUrl: ImgUrl, ImageData: ImgData, ExternalURL } = row;
  // The first flag that is set wins: a row with both `IsRedirectToExternalURL` and `ShowImage`
  // gives 'ExternalURL', one with `ShowImage` and `ShowDescription` gives 'Image'. With none set,
  // it stays ''.
  let ContetnType: StaticContentType | '' = '';
  if (row.IsRedirectToExternalURL) ContetnType = StaticContentType.ExternalURL;
  else if (row.ShowImage) ContetnType = StaticContentType.Image;
  else if (row.ShowDescription) ContetnType = StaticContentType.Description;
  return { Description, ImgUrl, ImgData, ContetnType, ExternalURL };
}
