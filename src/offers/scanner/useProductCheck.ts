import { useData } from '../../runtime/useData.ts';
import { LocalMapsStore2 } from '../../store/content/LocalMapsStore2.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { storesToAsk } from '../stock/storesToAsk.ts';
import { describeProduct } from './describeProduct.ts';
import {
  GetAttributeContent,
  GetStockInfoForStores,
  ReadProductInfo,
  ReadProductPim_1,
} from './productCalls.ts';
import type { Question } from './Question.ts';

const optional = { isOptional: true };

/** Also one that is out of service: the shopper may stand in it. */
async function findScannedStore(Code: string) {
  const [store] = Code ? await LocalMapsStore2.rows({ where: { Code }, limit: 1 }) : [];
  return { store, isOwn: store !== undefined && store.StoreId === (await GetLocalCustomer())?.StoreId };
}

/**
 * Asks for the price first, which is what the shopper waits for. All the rest comes when it comes, and its
 * failure takes nothing away.
 */
export function useProductCheck(question: Question) {
  const { ScanedCode, StoreCode } = question;
  const scanned = useData(() => findScannedStore(StoreCode));
  const price = useData(() => ReadProductInfo(question));
  const header = useData(() => GetAttributeContent(), optional);

  /** Its number, when the store sells the product. */
  const index = () => (price.value?.ErrorCode === 0 ? price.value.PriceCheckStruct.ProductIndex : '');
  const info = useData(async () => {
    const SKU = index();
    return SKU ? (await ReadProductPim_1({ SKU, ScanedCode })).Product2 : undefined;
  }, optional);
  const stock = useData(async () => {
    const [SKU, store] = [index(), scanned.value?.store];
    if (!SKU || !store) return undefined;
    const stores = await storesToAsk(store);
    return { ...stores, ...(await GetStockInfoForStores({ SKU, ...stores })) };
  }, optional);

  const Product =
    price.value && index()
      ? describeProduct({
          price: price.value.PriceCheckStruct,
          info: info.value,
          ...scanned.value,
          stock: stock.value,
          StoreDescriptionHeader: header.value?.Description,
        })
      : undefined;
  return { price: price.value, store: scanned.value?.store, Product, hasStock: stock.value !== undefined };
}
