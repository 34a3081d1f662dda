import { binary, boolean, dateTime, integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { listRow } from '../commonRecords.ts';

/** What belongs to an attribute of offers in the customer's language. */
export const StaticContentSyncStructRec = record('StaticContentSyncStructRec', {
  /** One of `OfferStaticAttribute`. */
  AttributeId: integer(),
  Description: text(),
  ImageUrl: text(),
  ImageData: binary(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  IsDirectionURL: boolean(),
  ExternalURL: text(),
});
export type StaticContentSyncStructRec = RecordOf<typeof StaticContentSyncStructRec>;

// The back end alone fills and reads the following ones.

export const StaticContentRec = record('StaticContentRec', listRow);

export const OfferStaticAttributeDetailRec = record('OfferStaticAttributeDetailRec', {
  Id: longInteger(),
  OfferStaticAttributeId: integer(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
});

export const OfferStaticAttributeContentRec = record('OfferStaticAttributeContentRec', {
  Id: longInteger(),
  OfferStaticAttributeDetailId: longInteger(),
  LanguageId: integer(),
  Description: text(),
  ImgUrl: text(),
  ImgS3Key: text(),
});

export const ZivranaMobileLogoRec = record('ZivranaMobileLogoRec', {
  Id: longInteger(),
  Name: text(),
  BinarySVG: text(),
  Active: boolean(),
  DefaultLogo: boolean(),
});
