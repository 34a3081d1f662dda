import { boolean, integer, list, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { ContentType } from './ContentType.ts';

export const TutorialRec = record('TutorialRec', { Id: longInteger() });
export type TutorialRec = RecordOf<typeof TutorialRec>;

/** A tutorial's title in one language. */
export const TutorialLanguageRec = record('TutorialLanguageRec', { Title: text() });
export type TutorialLanguageRec = RecordOf<typeof TutorialLanguageRec>;

export const TutorialContentRec = record('TutorialContentRec', {
  Id: required(longInteger()),
  TutorialId: longInteger(),
  ContentURL: text(),
  Title: text(),
  Text: text(),
  /** The page's place in its tutorial, from 0. */
  Order: integer(),
  LanguageId: integer(),
  ContentTypeId: integer<ContentType | 0>(),
  IsLoop: boolean(),
});
export type TutorialContentRec = RecordOf<typeof TutorialContentRec>;

/** One tutorial with its pages and its texts in the language that was asked for. */
export const Tutorial_StrRec = record('Tutorial_StrRec', {
  Tutorial: TutorialRec,
  TutorialContentList: list(TutorialContentRec),
  TutorialLanguage: TutorialLanguageRec,
  LanguageLable: text(),
});
export type Tutorial_StrRec = RecordOf<typeof Tutorial_StrRec>;
