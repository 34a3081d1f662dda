import { ExpandedContent } from '../../../components/ExpandedContent.tsx';
import { Icon } from '../../../components/icons/Icon.tsx';
import { ProductImageWithPriceTag } from '../../../components/priceTag/ProductImageWithPriceTag.tsx';
import { PriceTagType } from '../../../model/offers/PriceTagType.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Fact } from '../../details/Fact.tsx';
import { StockList } from '../../stock/StockList.tsx';
import '../../pages/offerPage.css';
import { useNoveltyBadge } from '../../pages/useNoveltyBadge.ts';
import type { PriceCheckerProductRec } from '../productRecords.ts';
import { ReferencePrice } from './ReferencePrice.tsx';

const t = texts({
  'pl-PL': {
    priceIn: (store: string) => `Cena w sklepie ${store}`,
    offer: 'Oferta ',
    composition: 'Skład',
    allergens: 'Alergeny',
    others: 'Sprawdź inne sklepy',
    less: 'Ukryj inne sklepy',
  },
  'en-001': {
    priceIn: (store) => `Price in ${store}`,
    offer: 'Offer ',
    composition: 'Ingredients',
    allergens: 'Allergens',
    others: 'Check other stores',
    less: 'Hide other stores',
  },
});

interface PricedProductProps {
  Product: PriceCheckerProductRec;
  /** Until the stores have answered, nobody knows how much they have. */
  hasStock: boolean;
}

/** A scanned product: its price first, then everything else that is known. */
export const PricedProduct = ({ Product, hasStock }: PricedProductProps) => (
  <article class="stack offer-page">
    <div style={{ '--picture-ground': Product.BackgroundColor || undefined }}>
      <ProductImageWithPriceTag
        ImageUrl={Product.ProductUrl}
        TagType={Product.PromoPrice > 0 ? PriceTagType.directPromoPriceTag : PriceTagType.regularPriceTag}
        PromoPrice={Product.PromoPrice || Product.RegularPrice}
        RegularPrice={Product.RegularPrice}
        Unit={Product.MarketingUnit}
        Novelty={Product.IsNovelty}
        NoveltyData={useNoveltyBadge()}
      />
    </div>
    <header class="stack tight">
      <h2>{Product.Name}</h2>
      {/* What has to be bought for the price that stands right above. */}
      {Product.MixConversions.length > 0 && (
        <ul class="font-bold">
          {Product.MixConversions.map((conversion) => (
            <li key={conversion}>{conversion}</li>
          ))}
        </ul>
      )}
      {Product.DefaultStore.Name && (
        <p class="row">
          <Icon name="storePin" />
          {t.priceIn(Product.DefaultStore.Name)}
        </p>
      )}
      <p>{Product.MarketingdescriptionPIM}</p>
    </header>
    {Product.ReferencePrice > 0 && <ReferencePrice Product={Product} />}
    {Product.PromotionValidPeriod && (
      <p class="row font-bold">
        <Icon name="calendar" />
        {t.offer + Product.PromotionValidPeriod.toLowerCase()}
      </p>
    )}
    {hasStock && <Stock Product={Product} />}
    <Fact name={t.composition}>{Product.Compositions}</Fact>
    <Fact name={t.allergens}>{Product.Allergens}</Fact>
  </article>
);

function Stock({ Product: { DefaultStore, StockList: others } }: { Product: PriceCheckerProductRec }) {
  const { StoreDescriptionHeader: header } = DefaultStore;
  return (
    <section class="stack tight">
      {header && header !== 'False' && <h3>{header}</h3>}
      <StockList stores={[DefaultStore]} />
      {others.length > 0 && (
        <ExpandedContent ClosedLabel={t.others} OpenLabel={t.less}>
          <StockList stores={others} />
        </ExpandedContent>
      )}
    </section>
  );
}
