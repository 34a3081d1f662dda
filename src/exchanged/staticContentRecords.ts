/*
 * Declares the records for static offer attributes and for logos. An attribute has details that
 * say what to show, and a detail has contents with the description and image for a language.
 */
import { listRow } from '../model/commonRecords.ts';
import { boolean, dateTime, integer, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const OfferStaticAttributeRec = record('OfferStaticAttributeRec', listRow);

export const StaticContentRec = record('StaticContentRec', listRow);

/**
 * The two flags switch description and image separately; the description and image themselves are
 * in OfferStaticAttributeContentRec.
 */
export const OfferStaticAttributeDetailRec = record('OfferStaticAttributeDetailRec', {
  Id: longInteger(),
  OfferStaticAttributeId: integer(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
});

/**
 * Points to its detail by a long integer, the type of that record's Id.
 */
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
