/*
 * Declares the records for stock counts and for the answer to a stock check.
 */
import { boolean, integer, longInteger, named, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const StockForStoreRec = record('StockForStoreRec', {
  Code: text(),
  Count: integer(),
  CountItems: integer(),
});

/**
 * The stock and sales figures are texts. They need converting before arithmetic, because '10' +
 * '5' gives '105' in JavaScript.
 */
export const StockInfoStructRec = record('StockInfoStructRec', {
  /** The plant, the material and its unit of measure are called as in the merchandise system. */
  Werks: named('werks', longInteger()),
  Matnr: named('matnr', text()),
  StockDate: named('stockDate', text()),
  InitialStock: named('initialStock', text()),
  Stock: named('stock', text()),
  Sales: named('sales', text()),
  Meins: named('meins', text()),
  StockCoverage: named('stockCoverage', longInteger()),
  UpdDate: named('updDate', text()),
  UpdTime: named('updTime', text()),
});

/**
 * Found defaults to true, so an answer without stock has to set it to false explicitly.
 */
export const CheckStockStructRec = record('CheckStockStructRec', {
  StockInfo: StockInfoStructRec,
  Found: boolean(true),
});
