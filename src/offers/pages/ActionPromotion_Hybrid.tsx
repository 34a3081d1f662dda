import { logTap } from '../../common/analytics/logTap.ts';
import { ProductCardPriceTag } from '../../components/priceTag/ProductCardPriceTag.tsx';
import { priceTagOf } from '../../components/priceTag/priceTagOf.ts';
import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { PromotionDetails } from './PromotionDetails.tsx';

const reportTerms = () => logTap('Promotion Hybrid: ');

/** A promotion with a picture and a price. */
export const ActionPromotion_Hybrid = ({ Action }: { Action: ActionDetailsRec }) => (
  <PromotionDetails
    action={Action}
    price={Action.PromoPrice > 0 && <ProductCardPriceTag {...priceTagOf(Action)} />}
    onTermsOpened={reportTerms}
  />
);
