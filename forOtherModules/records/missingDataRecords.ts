/*
 * Declares the record types for reporting gaps in offer data: export rows, a row for an email, and
 * totals. The rows name the product or action concerned, while the totals hold just numbers.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { boolean, integer, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

// What the offer service reports of data that offers lack.

export const ErrorsRec = record('ErrorsRec', listRow);

export const Export_Errors_SPPRec = record('Export_Errors_SPPRec', {
  SAPIndex: text(),
  SAPName: text(),
  IsActive: boolean(),
});

export const Export_Errors_ActionRec = record('Export_Errors_ActionRec', {
  PromoFileActionName: text(),
  IsActive: boolean(),
});

/**
 * The key is SAPindex with a small i, but SAPIndex in Export_Errors_SPPRec, so spreading one row
 * into the other does not carry the value over.
 */
export const MissingImagesEmailRec = record('MissingImagesEmailRec', {
  SAPindex: text(),
  ActionPromoFileName: text(),
  ActionCustomerAppName: text(),
  Error: text(),
});

export const MissingInfoRec = record('MissingInfoRec', {
  MissingProductImageCount: integer(),
  MissingProductMarketingDescriptionCount: integer(),
  MissingProductCustomerAppNameCount: integer(),
  MissingProductMarketingUnitCount: integer(),
  MissingPriceTagCount: integer(),
  MissingActionImageCount: integer(),
  MissingActionCustomerAppNameCount: integer(),
});
