import { listRow, row } from '../model/commonRecords.ts';
import { integer, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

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
