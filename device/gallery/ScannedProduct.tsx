/*
 * Shows the result of a scan, and the ways to go on without a camera. ScannedProduct joins a price
 * in the current language, a picture and the stock of two stores into one record for
 * PricedProduct. WithoutCamera has a field for typing the code, a notice about the camera and a
 * popup about the location, which a signal opens and closes.
 */
import { useSignal } from '@preact/signals';
import { pictureOf } from '../../backend/pictures/pictureOf.ts';
import { priceIn } from '../../backend/products/priceIn.ts';
import { forSale, type products } from '../../backend/products/products.ts';
import { Layout_Zivrana } from '../../src/components/layouts/Layout_Zivrana.tsx';
import { languageOf } from '../../src/model/configuration/Language.ts';
import { StockAvailableForStoreRec } from '../../src/model/offers/StockAvailableForStoreRec.ts';
import { CodeEntry } from '../../src/offers/scanner/CodeEntry.tsx';
import { LocationPopup } from '../../src/offers/scanner/LocationPopup.tsx';
import { NoCamera } from '../../src/offers/scanner/NoCamera.tsx';
import { PricedProduct } from '../../src/offers/scanner/product/PricedProduct.tsx';
import { PriceCheckerProductRec } from '../../src/offers/scanner/productRecords.ts';
import { currentLocale } from '../../src/runtime/values/texts.ts';
import { switchOn } from './switchOn.ts';

const store = { Name: 'Poznań, Głogowska 12', Distance: 340, Count: 12, CountItems: 12 };

export function ScannedProduct() {
  switchOn('OmnibusNewEnabled');
  // Takes the tenth product, so forSale needs ten or more. The cast also removes undefined from
  // the type, so the compiler does not notice a shorter list.
  const product = forSale[9] as (typeof products)[0];
  const price = priceIn(languageOf(currentLocale.value), product);
  // The price is spread first, so the fields named after it win over its own. Both stores start
  // from the same constant: the default one keeps a Count of 12 at a distance of 340, and the one
  // in the list is changed to 0 at 1230. This gives one store with stock and one without.
  const Product = PriceCheckerProductRec({
    ...price,
    Name: price.ProductName,
    ProductUrl: pictureOf.product(product.id),
    DefaultStore: StockAvailableForStoreRec({ ...store, StoreDescriptionHeader: 'Poznań' }),
    StockList: [StockAvailableForStoreRec({ ...store, Code: '2', Count: 0, Distance: 1230 })],
  });
  return (
    <Layout_Zivrana title="ScanProduct">
      <PricedProduct product={Product} hasStock />
    </Layout_Zivrana>
  );
}

/** The ways to a price when the camera does not help. */
export function WithoutCamera() {
  // Starts as true, so the popup is open when the page appears.
  const isAsking = useSignal(true);
  // Serves as both onProceed and locate, so either of them closes the popup. onRetry of the camera
  // notice sets the signal to true and opens it again.
  const answer = () => {
    isAsking.value = false;
    return undefined;
  };
  return (
    <Layout_Zivrana title="ScanScreen">
      <CodeEntry typedBefore="590" onCode={() => {}} />
      <NoCamera what="camera" onType={() => undefined} onRetry={() => (isAsking.value = true)} />
      {isAsking.value && (
        <LocationPopup store="Opole, Polna 1" onProceed={answer} help="enable" locate={answer} />
      )}
    </Layout_Zivrana>
  );
}
