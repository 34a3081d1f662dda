/*
 * Keeps the current loyalty action and its texts in two phone tables, tied together by
 * `LocalLoyaltyActionId`. `replaceLoyaltyAction` overwrites both tables in one call, and
 * `GetLoyaltyText` then looks a text up by its `FieldType` alone. That lookup needs no action id
 * because the texts of the former action are gone by then.
 */
import { sql } from '../../runtime/database/sql.ts';
import { table } from '../../runtime/database/table.ts';
import { boolean, dateTime, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalLoyaltyActionRec = record('LocalLoyaltyActionRec', {
  Id: longInteger(),
  LeafletStatusId: longInteger(),
  IsActive: boolean(),
  PublicationStartDate: dateTime(),
  PublicationEndDate: dateTime(),
  PrimaryImageURL: text(),
  PrimaryOriginalImageUrl: text(),
  PrimaryImageS3Key: text(),
  SecondaryImageURL: text(),
  SecondaryOriginalImageUrl: text(),
  SecondaryImageS3Key: text(),
  ThirdImageURL: text(),
  ThirdOriginalImageUrl: text(),
  ThirdImageS3Key: text(),
  FaqCategory: longInteger(),
  Title: text(),
  Description: text(),
  PrimaryVideoUrl: text(),
});
export type LocalLoyaltyActionRec = RecordOf<typeof LocalLoyaltyActionRec>;

export const LocalLoyaltyAction = table('LocalLoyaltyAction', {
  physicalName: 'OSUSR_gum_LocalLoyaltyAction',
  record: LocalLoyaltyActionRec,
  belongsTo: 'phone',
});

export const LocalLocayaltyActionContentRec = record('LocalLocayaltyActionContentRec', {
  Id: longInteger(),
  LocalLoyaltyActionId: longInteger(),
  /** Which of the action's texts this is, such as `Page_Title`. */
  FieldType: text(),
  Value: text(),
});
export type LocalLocayaltyActionContentRec = RecordOf<typeof LocalLocayaltyActionContentRec>;

/** The texts of the loyalty action, in the app's language. */
export const LocalLocayaltyActionContent = table('LocalLocayaltyActionContent', {
  physicalName: 'OSUSR_gum_LocalLocayaltyActionContent',
  record: LocalLocayaltyActionContentRec,
  belongsTo: 'phone',
});

/** There is one loyalty action at a time, and none without its texts. */
export async function replaceLoyaltyAction(
  action: LocalLoyaltyActionRec,
  texts: readonly Partial<LocalLocayaltyActionContentRec>[],
): Promise<void> {
  // An action that comes with Id 0 is stored as 1, so that its texts have a number to point to.
  const Id = action.Id || 1;
  // The link is set after the spread, so it wins over an id that a text brought along.
  await LocalLocayaltyActionContent.replaceAll(texts.map((text) => ({ ...text, LocalLoyaltyActionId: Id })));
  // The action follows its texts, so a failure while they are written leaves the action's row
  // untouched. An empty `texts` empties both tables.
  await LocalLoyaltyAction.replaceAll(texts.length ? [{ ...action, Id }] : []);
}

export async function GetLoyaltyText(FieldType: string): Promise<string> {
  const orderBy = sql`${LocalLocayaltyActionContent.column.FieldType}`;
  const [row] = await LocalLocayaltyActionContent.rows({ where: { FieldType }, orderBy });
  // A missing text reads as empty, and callers cannot tell it from one stored empty.
  return row?.Value ?? '';
}
