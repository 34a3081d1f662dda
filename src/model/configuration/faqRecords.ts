import { boolean, dateTime, integer, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const FAQCategoryRec = record('FAQCategoryRec', {
  Id: required(longInteger()),
  CreatedOn: dateTime(),
  CreatedBy: integer(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
  IsActive: boolean(true),
});
export type FAQCategoryRec = RecordOf<typeof FAQCategoryRec>;

/** A category's text in one language. */
export const FAQCategoryContentRec = record('FAQCategoryContentRec', { Name: text() });
export type FAQCategoryContentRec = RecordOf<typeof FAQCategoryContentRec>;

export const FAQTopicRec = record('FAQTopicRec', { Id: longInteger() });
export type FAQTopicRec = RecordOf<typeof FAQTopicRec>;

/** A topic's question and answer in one language. */
export const FAQTopicContentRec = record('FAQTopicContentRec', {
  Id: required(longInteger()),
  FAQTopicId: longInteger(),
  LanguageId: integer(),
  Topic: text(),
  Answer: text(),
});
export type FAQTopicContentRec = RecordOf<typeof FAQTopicContentRec>;
