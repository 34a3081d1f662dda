import { boolean, integer, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';
import type { Locale } from '../runtime/values/texts.ts';

// Rows of fixed lists that the app and the back end both know.

const row = { Id: integer(), Label: text(), Order: integer() };

/** What most of these lists hold of a row. */
export const listRow = { ...row, Is_Active: boolean() };

export const FeedbackMessage_TypeRec = record('FeedbackMessage_TypeRec', row);

export const SegmentationTypeRec = record('SegmentationTypeRec', listRow);

export const SegmentationTypeIdentifierRec = record('SegmentationTypeIdentifierRec', {
  SegmentationTypeId: integer(),
});

/** The consent fields of the outside customer system. */
export const ConsentVuzireFiledsRec = record('ConsentVuzireFiledsRec', {
  ...listRow,
  Field: text(),
});

export const DeepLinkTypeRec = record('DeepLinkTypeRec', {
  Key: text(),
  Label: text(),
  /** The screen that a link of this kind leads to. */
  ScreenName: text(),
  Order: integer(),
});

export const FeatureToggleRec = record('FeatureToggleRec', { Key: text(), Description: text() });

export const CustomerStatusRec = record('CustomerStatusRec', listRow);

/** A language of the app, as the back end lists it. */
export const LocaleRec = record('LocaleRec', { ...listRow, Code: text<Locale>() });
export type LocaleRec = RecordOf<typeof LocaleRec>;
