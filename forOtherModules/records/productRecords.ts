/*
 * Declares the records around the product catalogue: lookup rows, merchandise categories,
 * hierarchy nodes, an export row and the outcome of image uploads. The lookup records share the
 * fields of listRow and differ by name alone, so a change there reaches them together.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { binary, boolean, dateTime, longInteger, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const GlovoSubCategoryRec = record('GlovoSubCategoryRec', listRow);
export const GlovoCollectionRec = record('GlovoCollectionRec', listRow);
export const GlovoSuperCollectionRec = record('GlovoSuperCollectionRec', listRow);
export const ImportOptionRec = record('ImportOptionRec', listRow);
export const ProductsModeRec = record('ProductsModeRec', listRow);

export const MerchandiseCategoryRec = record('MerchandiseCategoryRec', {
  Id: required(longInteger()),
  CompanyCode: text(),
  DistributionChannel: text(),
  Plant: text(),
  MerchandiseCategory: text(),
  SecondaryAgent: text(),
  CategoryManager: text(),
  HeadofCategoryManager: text(),
  Division: text(),
  GroupDivisionLog: text(),
  SeniorCategoryManager: text(),
  AssistantCategoryManager: text(),
  PurchasingManager: text(),
  SupplyPlanner: text(),
  PurchasingDirector: text(),
});

/**
 * IsActive defaults to true, so an inactive node has to say so.
 */
export const HierarchyNodeRec = record('HierarchyNodeRec', {
  Id: required(longInteger()),
  Hierarchy: text(),
  HierarchyNode: text(),
  LanguageKey: text(),
  LanguageISO: text(),
  Description: text(),
  LongName: text(),
  IsActive: boolean(true),
  ImportLogId: longInteger(),
});

/**
 * The two image flags are texts that start as 'False'. A non-empty string is truthy in JavaScript,
 * so they must be compared as text and not tested directly.
 */
export const Excel_PIMProductExportRec = record('Excel_PIMProductExportRec', {
  SAPProductNumber: text(),
  SAPName: text(),
  CustomerAppName: text(),
  MarketingDescription: text(),
  MarketingUnit: text(),
  IsMainImageActive: text('False'),
  MainImageURL: text(),
  IsThumbActive: text('False'),
  ThumbURL: text(),
  MarketingName: text(),
  MarketingComment: text(),
  PackagingType: text(),
  ASO_Inout: text(),
  UpdatedOn: dateTime(),
  UpdatedBy: text(),
});

/**
 * Carries the new picture, as an address and as bytes, next to the key of the previous one, so
 * that both are at hand when one replaces the other.
 */
export const NewImageUploadRec = record('NewImageUploadRec', {
  WasUpdated: boolean(),
  NewOriginalURL: text(),
  NewBinary: binary(),
  PrevS3Key: text(),
});

export const ReuploadImageProductLogRec = record('ReuploadImageProductLogRec', {
  FeedbackMessage: text(),
  PimProductNo: text(),
});
