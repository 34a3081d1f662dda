/*
 * Declares the records of a dictionary of product categories, with labels by language and the
 * shapes in which a category is edited or shown. DomainDictionaryRec stands for both a search
 * category and its divisions, so the composite records reuse it in either role.
 */
import { listRow } from '../../src/model/commonRecords.ts';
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
import { LanguageRec } from './configurationRecords.ts';

export const DomainDictionaryTypeRec = record('DomainDictionaryTypeRec', listRow);

export const DomainDictionaryRec = record('DomainDictionaryRec', {
  Id: required(longInteger()),
  TypeId: integer(),
  Code: text(),
  BackgroundColor: text(),
  TextColor: text(),
  SearchCategoryId: longInteger(),
  ParentTypeId: integer(),
  ParentCode: text(),
  Label_SAP: text(),
  Label_Custom: text(),
  UseCustomLabel: boolean(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
  SAPSyncedOn: dateTime(),
  IsDeactivated: boolean(),
  Order: integer(),
});

/**
 * Holds much the same data as DomainDictionaryRec under other label names: SapLabel and
 * CustomLabel here, Label_SAP and Label_Custom there. Copying by equal field names would lose the
 * labels.
 */
export const DomainDictionaryRecordRec = record('DomainDictionaryRecordRec', {
  Id: longInteger(),
  Code: text(),
  ParentTypeId: integer(),
  ParentCode: text(),
  SapLabel: text(),
  CustomLabel: text(),
  UseCustomLabel: boolean(),
  BackgroundColor: text(),
  TextColor: text(),
  Order: integer(),
});

export const DomainDictionaryLabelRec = record('DomainDictionaryLabelRec', {
  Id: longInteger(),
  DomainDictionaryId: longInteger(),
  LanguageId: integer(),
  Label: text(),
});

/**
 * Pairs one label with one language, so an entry labelled in three languages takes three of these.
 */
export const DomainDictionaryLabelLanguageRecord = record('DomainDictionaryLabelLanguageRecord', {
  DomainDictionaryLabel: DomainDictionaryLabelRec,
  Language: LanguageRec,
});

/**
 * NumberOfDivisions is a field of its own and is not derived from DivisionList, so whoever fills
 * the record has to keep the two in step.
 */
export const SearchCategoryStrRec = record('SearchCategoryStrRec', {
  SearchCategory: DomainDictionaryRec,
  DivisionList: list(DomainDictionaryRec),
  NumberOfDivisions: integer(),
});

/**
 * The division identifiers are texts, whereas the Id of a dictionary entry is a long integer.
 * Comparing them needs a conversion, since '12' === 12 is false.
 */
export const SearchCategoryDataRec = record('SearchCategoryDataRec', {
  SearchCategory: DomainDictionaryRec,
  SearchCategoryLabelList: list(DomainDictionaryLabelLanguageRecord),
  DivisionIdList: list(text()),
});

export const MobileSearchCategoryRec = record('MobileSearchCategoryRec', {
  Id: required(longInteger()),
  BackgroundColor: text(),
  TextColor: text(),
  Label: text(),
  Order: integer(),
});
