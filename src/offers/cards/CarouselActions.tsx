import { ProductCard_Size } from '../../theme/cards/ProductCard_Size.ts';
import { VoucherSize } from '../../theme/cards/VoucherSize.ts';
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
