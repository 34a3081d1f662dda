import type { ComponentChildren } from 'preact';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { ProductImageWithPriceTag } from '../../components/priceTag/ProductImageWithPriceTag.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { openInApp } from '../../platform/app/openExternal.ts';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { MoreAboutProduct } from './MoreAboutProduct.tsx';
import { OfferDates } from './OfferDates.tsx';
import { OfferTerms } from './OfferTerms.tsx';
import './offerPage.css';
import { ProductSummary } from './ProductSummary.tsx';
import { StaticContent_ByOfferStaticAttributeId } from './StaticContent_ByOfferStaticAttributeId.tsx';
import { useNoveltyBadge } from './useNoveltyBadge.ts';

interface SingleProductPromotionProps {
  Product: SppDetailsRec;
  /** How much of the product the customer's store has. */
  children?: ComponentChildren;
}

/** One product at a promotion price, with everything that is known about it. */
export function SingleProductPromotion({ Product, children }: SingleProductPromotionProps) {
  const noveltyBadge = useNoveltyBadge();
  const reportTerms = () =>
    SaveEvent({
      CustomerEventTypeId: CustomerEventsType.offerChecked,
      Message: 'Offer additional TC, ext. URL',
      SPPId: Product.SppId,
    });
  return (
    <article class="stack offer-page">
      <ProductImageWithPriceTag
        ImageUrl={Product.ProductUrl}
        TagType={Product.PriceTagTypeId}
        PromoPrice={Product.PromoPrice}
        RegularPrice={Product.RegularPrice}
        TopLine={Product.TagTopLine}
        BottomLine={Product.TagBottomLine}
        Unit={Product.MarketingUnit}
        Novelty={Product.IsNovelty}
        NoveltyData={noveltyBadge}
      />
      <ProductSummary product={Product} />
      {children}
      <hr />
      {!Product.IsIgnoreDate && <OfferDates start={Product.OffersStartDate} end={Product.OffersEndDate} />}
      <MoreAboutProduct product={Product} />
      <OfferTerms offer={Product} open={openInApp} onOpened={reportTerms} />
      <StaticContent_ByOfferStaticAttributeId ExtendedClass="hint" />
    </article>
  );
}
