import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { ActionOfferCard } from './ActionOfferCard.tsx';

/** A promotion of a carousel. */
export const CarouselActions = ({ Action }: { Action: ActionDetailsRec }) => (
  <ActionOfferCard
    Action={Action}
    Size={ProductCard_Size.largest}
    VoucherSizeId={VoucherSize.full}
    countsDown
  />
);
