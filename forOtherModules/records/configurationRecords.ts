/*
 * Declares the record types of configuration data, from dictionary rows to legal documents, logos
 * and the scheduler. Plain dictionaries take the shared listRow fields whole, while others pick
 * fields or list their own. Details and contents refer to their parent by a numeric id, but the
 * scheduler's save structure nests the records themselves. The types are constants built in order
 * as the module loads, so a nested record must be declared above its user.
 */
import { listRow, row } from '../../src/model/commonRecords.ts';
import { wrapper } from '../../src/model/wrapper.ts';
import {
  boolean,
  dateTime,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const ContentTypeRec = record('ContentTypeRec', listRow);
export const HouseholdNotificationRec = record('HouseholdNotificationRec', listRow);
export const OfferStaticAttributeRec = record('OfferStaticAttributeRec', listRow);
export const StaticContentRec = record('StaticContentRec', listRow);
/**
 * In an object literal the later key wins, so Id is required text whatever Id listRow may bring.
 * With the spread placed last, an Id from listRow would win instead.
 */
export const SchedulerTypeRec = record('SchedulerTypeRec', { ...listRow, Id: required(text()) });

/**
 * The shared fields are picked one by one, so a field added to row or listRow does not turn up
 * here by itself, as it would in LegalCategoryRec below.
 */
export const LanguageRec = record('LanguageRec', {
  Id: row.Id,
  Label: row.Label,
  LabelLocalized: text(),
  Code: text(),
  Order: row.Order,
  Is_Active: listRow.Is_Active,
  LocaleCode: text(),
});

export const LegalCategoryRec = record('LegalCategoryRec', {
  ...row,
  IsOnboarding: boolean(),
  Is_Active: listRow.Is_Active,
});

export const LegalCategorySettingsRec = record('LegalCategorySettingsRec', {
  Id: required(longInteger()),
  LegalCategoryId: integer(),
  ConsetFieldId: required(integer()),
});

export const LegalDocumentRec = record('LegalDocumentRec', { Id: longInteger() });

export const LegalContentRec = record('LegalContentRec', {
  FullDocument: text(),
  ShortDescription: text(),
  Name: text(),
});

export const ConsentValueStrRec = record('ConsentValueStrRec', {
  Field: text(),
  Value: boolean(),
  Version: text(),
});

export const ZivranaMobileLogoRec = record('ZivranaMobileLogoRec', {
  Id: required(longInteger()),
  Name: text(),
  BinarySVG: text(),
  Active: boolean(),
  DefaultLogo: boolean(),
});

export const OfferStaticAttributeDetailRec = record('OfferStaticAttributeDetailRec', {
  Id: required(longInteger()),
  OfferStaticAttributeId: integer(),
  ShowDescription: boolean(),
  ShowImage: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
});

/**
 * The attribute is two steps away: OfferStaticAttributeDetailId leads to a detail, whose
 * OfferStaticAttributeId leads to the attribute.
 */
export const OfferStaticAttributeContentRec = record('OfferStaticAttributeContentRec', {
  Id: required(longInteger()),
  OfferStaticAttributeDetailId: longInteger(),
  LanguageId: integer(),
  Description: text(),
  ImgUrl: text(),
  ImgS3Key: text(),
});

export const HouseholdNotificationDetailRec = record('HouseholdNotificationDetailRec', {
  HouseholdNotificationId: required(integer()),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
});

export const HouseholdNotificationContentRec = record('HouseholdNotificationContentRec', {
  Id: required(longInteger()),
  HouseholdNotificationId: required(integer()),
  LanguageId: required(integer()),
  Description: text(),
  Placeholder: text(),
  Header: text(),
});

export const SchedulerRec = record('SchedulerRec', { Id: longInteger() });
export const SchedulerContentRec = record('SchedulerContentRec', { Id: longInteger() });
/**
 * Scheduler is held bare, but a content in the list sits one level deeper because of the wrapper,
 * as in { SchedulerContent: { Id: 5 } }.
 */
export const SchedulerItemSaveStrRec = record('SchedulerItemSaveStrRec', {
  Scheduler: SchedulerRec,
  SchedulerContent: list(wrapper('SchedulerContent', SchedulerContentRec)),
});
