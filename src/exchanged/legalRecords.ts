/*
 * Declares the shapes of legal documents, their categories and the values of consents.
 */
import { boolean, integer, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

export const LegalCategoryRec = record('LegalCategoryRec', {
  Id: integer(),
  Label: text(),
  Order: integer(),
  IsOnboarding: boolean(),
  Is_Active: boolean(),
});

/**
 * Names the consent by the text in Field, not by an id.
 */
export const ConsentValueStrRec = record('ConsentValueStrRec', {
  Field: text(),
  Value: boolean(),
  Version: text(),
});

export const LegalDocumentRec = record('LegalDocumentRec', { Id: longInteger() });

export const LegalContentRec = record('LegalContentRec', {
  FullDocument: text(),
  ShortDescription: text(),
  Name: text(),
});

/**
 * LegalCategoryId is an integer like the Id of LegalCategoryRec, while the settings' own Id is a
 * long integer.
 */
export const LegalCategorySettingsRec = record('LegalCategorySettingsRec', {
  Id: longInteger(),
  LegalCategoryId: integer(),
  ConsetFieldId: integer(),
});
