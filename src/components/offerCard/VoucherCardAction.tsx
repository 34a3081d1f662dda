import type { ComponentChildren } from 'preact';
import { VoucherLayout } from '../../theme/cards/VoucherLayout.ts';
import type { VoucherSize } from '../../theme/cards/VoucherSize.ts';
import './voucherCard.css';

interface VoucherCardActionProps {
  ExtendedClasses?: string;
  Size?: VoucherSize | '';
  Layout?: string;

  picture?: ComponentChildren;
  /** The days of the promotion and the way to its details. */
  tag?: ComponentChildren;
  /** These two stand only on cards without the coloured strip. */
  title?: ComponentChildren;
  description?: ComponentChildren;
}

/** A promotion as a coupon: its picture, and below the perforation what there is to know at once. */
export function VoucherCardAction(props: VoucherCardActionProps) {
  const { ExtendedClasses = '', Size = '', Layout = VoucherLayout.aI, picture, tag } = props;
  const isCoupon = Layout === VoucherLayout.aI;
  return (
    <article class={`offer-card voucher-card-action voucher-card ${Size} ${Layout} ${ExtendedClasses}`}>
      <div class="voucher-card-action-image">{picture}</div>
      <div class="voucher-card-action-tag">{tag}</div>
      {!isCoupon && (
        <div class="voucher-card-action-footer">
          <h3>{props.title}</h3>
          <p>{props.description}</p>
        </div>
      )}
    </article>
  );
}
