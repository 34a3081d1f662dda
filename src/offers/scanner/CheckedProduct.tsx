import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { to } from '../../runtime/navigation/navigation.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';
import { storeName } from '../../stores/storeName.ts';
import { AwaitedOffer } from '../pages/AwaitedOffer.tsx';
import { PricedProduct } from './product/PricedProduct.tsx';
import type { Question } from './Question.ts';
import { scanAgain } from './Scanner.ts';
import { useProductCheck } from './useProductCheck.ts';

/** The answer to a code: the product, or that the store does not sell it. */
export function CheckedProduct(question: Question) {
  const { isAnswered, store, Product, hasStock } = useProductCheck(question);
  if (!isAnswered) return <AwaitedOffer />;
  if (Product) return <PricedProduct Product={Product} hasStock={hasStock} />;
  return (
    <Warning_GeneralBlock
      EanCode={question.ScanedCode}
      ScannedStore={store ? storeName(store) : 'Zivmora'}
      TryAgainEvent={scanAgain}
      KXCardEvent={() => to(VirtualizationCardOffline)}
    />
  );
}
