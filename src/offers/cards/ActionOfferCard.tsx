/*
 * Draws a promotion in one of two shapes, chosen by its template: the hybrid one becomes an
 * ActionCard with a price tag, and the others become a coupon. Picture, texts and period are
 * prepared once and shared by both shapes. The wrappers for carousels, personal and interesting
 * offers differ in the sizes they pass and in whether the card counts down.
 */
import { Icon } from '../../components/icons/Icon.tsx';
import { ActionCard } from '../../components/offerCard/ActionCard.tsx';
import { OfferPeriod } from '../../components/offerCard/OfferPeriod.tsx';
import type { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { ProductCardSkeleton } from '../../components/offerCard/ProductCardSkeleton.tsx';
import { VoucherCardAction } from '../../components/offerCard/VoucherCardAction.tsx';
import type { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { ProductCardPriceTag } from '../../components/priceTag/ProductCardPriceTag.tsx';
import { priceTagOf } from '../../components/priceTag/priceTagOf.ts';
import { Template } from '../../model/offers/Template.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { ActionDetailsRec } from '../details/ActionDetailsRec.ts';
import { endTonight } from '../details/period.ts';
import { offerPeriod } from './offerPeriod.ts';
import { TimeLeft } from './TimeLeft.tsx';

const t = texts({ 'pl-PL': { details: 'Szczegóły' }, 'en-001': { details: 'Details' } });

export interface ActionOfferCardProps {
  Action: ActionDetailsRec;
  /** The card's size, when it has a price tag. */
  Size?: ProductCard_Size | '';
  /** The card's size, when it is a coupon. */
  VoucherSizeId?: VoucherSize | '';
}

/**
 * Kept apart from the exported props, so that a wrapper such as J4UActions settles the countdown
 * itself and its callers cannot set it.
 */
interface Particulars extends ActionOfferCardProps {
  /** On the last day, the time left takes the place of the dates. */
  countsDown?: boolean;
}

/** A promotion with its own picture: with a price tag, or as a coupon. */
export function ActionOfferCard({ Action, Size, VoucherSizeId, countsDown }: Particulars) {
  const picture = (
    <ImgWithSkeleton Src={Action.ImageURL} ExtendedClass="card-picture" skeleton={<ProductCardSkeleton />} />
  );
  const period = <Period Action={Action} countsDown={countsDown} />;
  // An empty text falls through to the next one, as || is used and not ??. A promotion without
  // MainText is thus titled by CustomerAppActionName.
  const about = {
    picture,
    title: Action.MainText || Action.CustomerAppActionName,
    description: Action.AdditionalText || Action.Description,
  };
  // Size counts only in this branch and VoucherSizeId only in the other, so callers that do not
  // know the template pass both. A PromoPrice of 0 gives false as the price tag, which draws
  // nothing.
  if (Action.TemplateId === Template.hybrid)
    return (
      <ActionCard
        {...about}
        Size={Size}
        tag={period}
        priceTag={Action.PromoPrice > 0 && <ProductCardPriceTag {...priceTagOf(Action)} />}
      />
    );
  return (
    <VoucherCardAction
      {...about}
      Size={VoucherSizeId}
      Layout={Action.Thumbnaillayout || undefined}
      tag={
        <>
          {period}
          <span class="voucher-card-action__footer-details">
            {t.details}
            <Icon name="arrowRight" />
          </span>
        </>
      }
    />
  );
}

/**
 * The dates are the fallback: they show when the caller wants no countdown, and also when
 * endTonight gives no end for this promotion. Without countsDown, endTonight is not even called.
 */
function Period({ Action: { ActionStartDate, ActionEndDate }, countsDown }: Particulars) {
  const end = countsDown && endTonight(ActionEndDate);
  return end ? <TimeLeft end={end} /> : <OfferPeriod days={offerPeriod(ActionStartDate, ActionEndDate)} />;
}
