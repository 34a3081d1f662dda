import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { ScanScreen } from '../../screens/offers.ts';
import { toOfflineCard } from '../../shell/failures/toOfflineCard.ts';
import '../pages/offerPage.css';
import { ScanProduct } from './product/ScanProduct.tsx';
import type { Question } from './Question.ts';
import { storeName } from './storeName.ts';
import { useProductCheck } from './useProductCheck.ts';

/** The answer to a code: the product, or that the store does not sell it. */
export function CheckedProduct(question: Question) {
  const { isAnswered, store, Product, hasStock } = useProductCheck(question);
  if (!isAnswered)
    return (
      <div class="offer-page" aria-busy>
        <div class="skeleton" style={{ blockSize: '380px' }} />
      </div>
    );
  if (Product) return <ScanProduct Product={Product} hasStock={hasStock} />;
  return (
    <Warning_GeneralBlock
      EanCode={question.ScanedCode}
      ScannedStore={store ? storeName(store) : 'Zivmora'}
      TryAgainEvent={() => upTo(ScanScreen)}
      KXCardEvent={toOfflineCard}
    />
  );
}
