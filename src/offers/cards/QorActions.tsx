import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { ActionOfferCard } from './ActionOfferCard.tsx';

/** The coupon size for each card size. */
const voucherSizes = {
  [ProductCard_Size.small]: VoucherSize.small,
  [ProductCard_Size.medium]: VoucherSize.medium,
  [ProductCard_Size.large]: VoucherSize.large,
  [ProductCard_Size.largest]: VoucherSize.full,
  '': '',
} as const;

interface QorActionsProps {
  Action: ActionDetailsRec;
  Size?: ProductCard_Size | '';
}

/** A promotion among the offers that may interest the customer. It has no countdown. */
export const QorActions = ({ Action, Size = '' }: QorActionsProps) => (
  <ActionOfferCard Action={Action} Size={Size} VoucherSizeId={voucherSizes[Size]} />
);
