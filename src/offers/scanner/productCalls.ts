import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';
import { stockOutputs, stockVariables } from '../stock/stockVariables.ts';
import { MobileProductRec, PriceCheckStructRec } from './productRecords.ts';

const screen = 'Zivrana/Product/ScanProduct';
const client = 'Zivrana';

/** Prices a product in a store. */
export const ReadProductInfo = serverCall(`${screen}/DataActionReadProductInfo`, {
  version: 'Pc3xWq8nLs5vRt0bYd7kEA',
  variables: { ScanedCode: text(), StoreCode: text(), TypeEan: boolean(), IsInStore: boolean() },
  client,
  outputs: {
    PriceCheckStruct: PriceCheckStructRec,
    Status: text(),
    ErrorMessage: text(),
    ErrorCode: integer(),
  },
});

export const ReadProductPim_1 = serverCall(`${screen}/DataActionReadProductPim_1`, {
  version: 'Zm1uGj6hTf9aOi4eNc2pXQ',
  variables: { SKU: text(), ScanedCode: text() },
  client,
  outputs: { Product2: MobileProductRec },
});

/** The heading above the stock. */
export const GetAttributeContent = serverCall(`${screen}/DataActionGetAttributeContent`, {
  version: 'Kw5rBv2yHl8sDx3gMq6tJw',
  client,
  outputs: { Description: text() },
});

export const GetStockInfoForStores = serverCall(`${screen}/DataActionGetStockInfoForStores`, {
  version: 'Fn9oUa7iCz4pEk1wSh5jRg',
  variables: { SKU: text(), ...stockVariables },
  client,
  outputs: stockOutputs,
});
