import type { ComponentChildren } from 'preact';
import { CardTitle } from './CardTitle.tsx';
import { VoucherLayout } from './VoucherLayout.ts';
import type { VoucherSize } from './VoucherSize.ts';
import './cardText.css';
import './voucherCard.css';

interface VoucherCardActionProps {
  Size?: VoucherSize | '';
  Layout?: string;
  ExtendedClasses?: string;

  picture?: ComponentChildren;
  /** The days of the promotion and the way to its details. */
  tag?: ComponentChildren;
  title?: ComponentChildren;
  description?: ComponentChildren;
}

/** A promotion as a coupon: its picture, and below the perforation its days. Only other layouts than the usual one show its texts. */
export const VoucherCardAction = ({
  Size = '',
  Layout = VoucherLayout.aI,
  ExtendedClasses = '',
  ...props
}: VoucherCardActionProps) => (
  <article class={`offer-card voucher-card-action voucher-card ${Size} ${Layout} ${ExtendedClasses}`}>
    <div class="voucher-card-action-image">{props.picture}</div>
    <div class={Layout === VoucherLayout.aI ? 'visually-hidden' : 'voucher-card-action-footer card-text'}>
      {props.title && <CardTitle>{props.title}</CardTitle>}
      {props.description && <p>{props.description}</p>}
    </div>
    <div class="voucher-card-action-tag">{props.tag}</div>
  </article>
);
