import { Spoken } from '../../components/messages/Spoken.tsx';
import { priceText } from '../../components/priceTag/priceTagOf.ts';
import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';
import { storeName } from '../../stores/storeName.ts';
import { AwaitedOffer } from '../pages/AwaitedOffer.tsx';
import { PricedProduct } from './product/PricedProduct.tsx';
import type { Question } from './Question.ts';
import { scanAgain } from './Scanner.ts';
import { StoreRequest } from './StoreRequest.tsx';
import { useProductCheck } from './useProductCheck.ts';

const t = texts({
  'pl-PL': {
    checking: 'Sprawdzamy cenę…',
    priced: (name: string, price: string) => `${name}: ${price} zł`,
    none: 'Nie mamy tego produktu',
    where: 'W którym sklepie sprawdzić cenę?',
  },
  'en-001': {
    checking: 'Checking the price…',
    priced: (name, price) => `${name}: PLN ${price}`,
    none: 'We do not have this product',
    where: 'Which store’s price would you like?',
  },
});

/** The answer to a code: the product, or that the store does not sell it. */
export function CheckedProduct(question: Question) {
  const { isAnswered, isStoreMissing, store, product, ...stock } = useProductCheck(question);
  const price = product && t.priced(product.Name, priceText(product.PromoPrice || product.RegularPrice));
  const outcome = product ? [price, ...product.MixConversions].join('. ') : t.none;
  const answer = isAnswered ? outcome : t.checking;
  return (
    <>
      <Spoken>{isStoreMissing ? t.where : answer}</Spoken>
      {isStoreMissing && <StoreRequest title={t.where} />}
      {!isAnswered && !isStoreMissing && <AwaitedOffer />}
      {product && <PricedProduct product={product} {...stock} />}
      {isAnswered && !product && (
        <Warning_GeneralBlock
          EanCode={question.ScanedCode}
          ScannedStore={store ? storeName(store) : 'Zivmora'}
          TryAgainEvent={scanAgain}
          KXCardEvent={() => to(VirtualizationCardOffline)}
        />
      )}
    </>
  );
}
