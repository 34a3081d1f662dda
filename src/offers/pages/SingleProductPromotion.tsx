import type { ComponentChildren } from 'preact';
import { ExpandedContent } from '../../components/ExpandedContent.tsx';
import { Omnibus } from '../../components/priceTag/Omnibus.tsx';
import { ProductImageWithPriceTag } from '../../components/priceTag/ProductImageWithPriceTag.tsx';
import { InjectHTML } from '../../components/receivedText/InjectHTML.tsx';
import { CustomerEventsType } from '../../model/CustomerEventsType.ts';
import { texts } from '../../runtime/texts.ts';
import { AddEvent } from '../../store/events/AddEvent.ts';
import { Fact } from '../details/Fact.tsx';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { OfferDates } from './OfferDates.tsx';
import { OfferTerms } from './OfferTerms.tsx';
import './offerPage.css';
import { StaticContent_ByOfferStaticAttributeId } from './StaticContent_ByOfferStaticAttributeId.tsx';
import { useNoveltyBadge } from './useNoveltyBadge.ts';

const t = texts({
  'pl-PL': {
    onlyWithCard: 'Tylko z kartą',
    more: 'Więcej o produkcie',
    less: 'Mniej',
    composition: 'Skład',
    allergens: 'Alergeny',
    country: 'Kraj pochodzenia',
    regularUnitPrice: 'Cena regularna za jednostkę',
  },
  'en-001': {
    onlyWithCard: 'With your card only',
    more: 'More about the product',
    less: 'Less',
    composition: 'Ingredients',
    allergens: 'Allergens',
    country: 'Country of origin',
    regularUnitPrice: 'Regular unit price',
  },
});

interface SingleProductPromotionProps {
  Product: SppDetailsRec;
  /** Where the product can be had. */
  children?: ComponentChildren;
}

/** All there is to know about one product at a promotion price. */
export function SingleProductPromotion({ Product, children }: SingleProductPromotionProps) {
  const noteTermsOpened = () =>
    AddEvent({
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
        NoveltyData={useNoveltyBadge()}
      />
      <Summary Product={Product} />
      {children}
      <hr />
      {!Product.IsIgnoreDate && <OfferDates start={Product.OffersStartDate} end={Product.OffersEndDate} />}
      <ExpandedContent OpenLabel={t.less} ClosedLabel={t.more}>
        <div class="stack">
          <Fact name={t.composition}>{Product.Composition}</Fact>
          <Fact name={t.allergens}>{Product.Allergens}</Fact>
          <Fact name={t.country}>{Product.CountryOfOrigin}</Fact>
          <Fact name={t.regularUnitPrice}>{Product.RegularPricePerUnit}</Fact>
          {Product.AdditionalPromoRulesDescript && <InjectHTML HTML={Product.AdditionalPromoRulesDescript} />}
        </div>
      </ExpandedContent>
      <OfferTerms offer={Product} onOpened={noteTermsOpened} />
      <StaticContent_ByOfferStaticAttributeId ExtendedClass="hint" />
    </article>
  );
}

const Summary = ({ Product }: { Product: SppDetailsRec }) => (
  <header class="stack tight">
    <h2>{Product.Name}</h2>
    <p>{Product.MarketingdescriptionPIM}</p>
    <p class="hint">{Product.PricePerUnit}</p>
    <Omnibus OmnibusPrice={Product.ReferencePrice} OmnibusSale={Product.ReferencePricePercentageDiscount} />
    {Product.Savings && <p class="font-bold">{Product.Savings}</p>}
    {Product.IsOnlyWithZivmoraCard && <p class="badge">{t.onlyWithCard}</p>}
    {Product.Limits && <p>{Product.Limits}</p>}
    {Product.PromoDetails && <p>{Product.PromoDetails}</p>}
  </header>
);
