/*
 * Declares the nested records in which a product is passed on. EnvSyncProductRec is the outermost:
 * it joins the SAP side, with its description and lists, to the marketing side. Inner records are
 * declared before the outer ones that use them as fields, and that order has to stay.
 */
import {
  boolean,
  decimal,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

// Products on their way from one environment of the back end to the next.

const description = {
  SAPProductNumber: text(),
  LangCode: text(),
  LanguageId: integer(),
  SAPProductName: text(),
  MarketingProductName: text(),
  ArticleShelfLabel: text(),
  IsActive: boolean(),
};
/**
 * SAPProductId ties the description to its product. The EnvSync form below shares the other fields
 * but lacks this link.
 */
export const SAPProductDescriptionRec = record('SAPProductDescriptionRec', {
  Id: required(longInteger()),
  SAPProductId: longInteger(),
  ...description,
});
export const EnvSyncSAPProductDescriptionRec = record('EnvSyncSAPProductDescriptionRec', {
  Id: required(longInteger()),
  ...description,
});

export const EnvSyncSAPProductEANCodeRec = record('EnvSyncSAPProductEANCodeRec', { EANCode: text() });
export const EnvSyncSAPProductMeasureUnitRec = record('EnvSyncSAPProductMeasureUnitRec', {
  MeasureUnit: text(),
  Quantity: decimal(),
});
export const EnvSyncSAPProductMIXRec = record('EnvSyncSAPProductMIXRec', { SAPProductNumber: text() });
export const EnvSyncSAPProductOriginCountryRec = record('EnvSyncSAPProductOriginCountryRec', {
  CountryCode: text(),
});

/**
 * The description is a single record while the rest are lists, so one value of this type holds the
 * text of one language. The product number is found within the description, not at this level.
 */
export const EnvSyncSAPProductRec = record('EnvSyncSAPProductRec', {
  EnvSyncSAPProductDescription: EnvSyncSAPProductDescriptionRec,
  EnvSyncSAPProductEANCodeList: list(EnvSyncSAPProductEANCodeRec),
  EnvSyncSAPProductMeasureUnitList: list(EnvSyncSAPProductMeasureUnitRec),
  EnvSyncSAPProductMIXList: list(EnvSyncSAPProductMIXRec),
  EnvSyncSAPProductOriginCountryList: list(EnvSyncSAPProductOriginCountryRec),
});

export const EnvSyncSPIMProductRec = record('EnvSyncSPIMProductRec', {
  SAPProductNumber: text(),
  CustomerAppName: text(),
  MarketingDescription: text(),
  MarketingUnit: text(),
});

/**
 * SAapProduct is spelled this way in the record, so code that reads or fills it has to use the
 * same spelling.
 */
export const EnvSyncProductRec = record('EnvSyncProductRec', {
  SAapProduct: EnvSyncSAPProductRec,
  PimProduct: EnvSyncSPIMProductRec,
});
