import { boolean, integer, text } from '../runtime/fields.ts';
import { record } from '../runtime/record.ts';
import type { Locale } from '../runtime/texts.ts';

// Rows of fixed lists that the app and the back end both know.

const row = { Id: integer(), Label: text(), Order: integer() };

export const FeedbackMessage_TypeRec = record('FeedbackMessage_TypeRec', row);

export const SegmentationTypeRec = record('SegmentationTypeRec', { ...row, Is_Active: boolean() });

export const SegmentationTypeIdentifierRec = record('SegmentationTypeIdentifierRec', {
  SegmentationTypeId: integer(),
});

/** The consent fields of the outside customer system. */
export const ConsentVuzireFiledsRec = record('ConsentVuzireFiledsRec', {
  ...row,
  Is_Active: boolean(),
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

export const CustomerStatusRec = record('CustomerStatusRec', { ...row, Is_Active: boolean() });

/** A language of the app, as the back end lists it. */
export const LocaleRec = record('LocaleRec', { ...row, Is_Active: boolean(), Code: text<Locale>() });
