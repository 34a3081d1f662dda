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
  /** Where the product can be had. */
  children?: ComponentChildren;
}

/** All there is to know about one product at a promotion price. */
export function SingleProductPromotion({ Product, children }: SingleProductPromotionProps) {
  const NoveltyData = useNoveltyBadge();
  const noteTermsOpened = () =>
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
        NoveltyData={NoveltyData}
      />
      <ProductSummary Product={Product} />
      {children}
      <hr />
      {!Product.IsIgnoreDate && <OfferDates start={Product.OffersStartDate} end={Product.OffersEndDate} />}
      <MoreAboutProduct Product={Product} />
      <OfferTerms offer={Product} open={openInApp} onOpened={noteTermsOpened} />
      <StaticContent_ByOfferStaticAttributeId ExtendedClass="hint" />
    </article>
  );
}
