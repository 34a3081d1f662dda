/*
 * Answers the calls about one product: its price by scanned code, and its description and stock by
 * index. The customer's locale picks the language of the texts, which come from the product's
 * shelf rather than the product.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import {
  GetAttributeContent,
  GetStockInfoForStores,
  ReadProductInfo,
  ReadProductPim_1,
} from '../../src/offers/scanner/productCalls.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { signedIn } from '../sessions.ts';
import { priceIn } from './priceIn.ts';
import { productWithCode } from './productCode.ts';
import { isNew, productWithIndex } from './products.ts';
import { type Shelf, shelves } from './shelves.ts';
import { stockOf } from './stock.ts';

/** Small stores do not have everything for the home. */
const isLarge = (storeCode: string) => Number(storeCode) % 2 === 1;

answer(ReadProductInfo, ({ ScanedCode, GetLocalMapStores }, session) => {
  const { locale } = customerOf(session);
  const product = productWithCode(ScanedCode);
  // Only the first row counts. With an empty list there is no store, and the answer is NotFound.
  const store = GetLocalMapStores.List[0]?.LocalMapsStore2.Code;
  // Only the home shelf depends on the store: code 12 is even, so a frying pan is not found there,
  // while shampoo is.
  const isSold = product && store && (product.shelf !== 'home' || isLarge(store));
  return isSold
    ? { Status: 'OK', PriceCheckStruct: priceIn(languageOf(locale), product) }
    : { Status: 'NotFound', ErrorCode: 404, ErrorMessage: 'no such product in this store' };
});

answer(ReadProductPim_1, ({ SKU }, session) => {
  const language = languageOf(customerOf(session).locale);
  const product = productWithIndex(SKU);
  if (!product) return {};
  // The Shelf annotation is needed: shelves keeps the exact type of each entry, and some entries
  // have no composition or allergens to destructure. Those are sent as empty text.
  const { about, composition, allergens }: Shelf = shelves[product.shelf];
  return {
    Product2: {
      ImageURL: pictureOf.product(product.id),
      ImageBackgroundColor: '#ffffff',
      MarketingDescription: inLanguage(language, about),
      ProductComposition: composition ? inLanguage(language, composition) : '',
      Allergens: allergens ? inLanguage(language, allergens) : '',
      IsNovelty: isNew(product),
    },
  };
});

answer(GetAttributeContent, (_, session) => ({
  Description: inLanguage(languageOf(customerOf(session).locale), ['Stan w sklepach', 'Stock in stores']),
}));

answer(GetStockInfoForStores, ({ SKU, GetDefaultStores, ...question }, session) => {
  signedIn(session);
  return { StockList: stockOf(productWithIndex(SKU), question, GetDefaultStores) };
});
