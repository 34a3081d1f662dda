import { ExpandedContent } from '../../../components/ExpandedContent.tsx';
import { Icon } from '../../../components/icons/Icon.tsx';
import { ProductImageWithPriceTag } from '../../../components/priceTag/ProductImageWithPriceTag.tsx';
import { PriceTagType } from '../../../model/offers/PriceTagType.ts';
import { texts } from '../../../runtime/values/texts.ts';
import { Fact } from '../../details/Fact.tsx';
import { StockList } from '../../stock/StockList.tsx';
import { UnknownStock } from '../../stock/UnknownStock.tsx';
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
    conditions: 'Sprawdź warunki',
  },
  'en-001': {
    priceIn: (store) => `Price in ${store}`,
    offer: 'Offer ',
    composition: 'Ingredients',
    allergens: 'Allergens',
    others: 'Check other stores',
    less: 'Hide other stores',
    conditions: 'See conditions',
  },
});

interface PricedProductProps {
  product: PriceCheckerProductRec;
  /** It is known how much of the product the stores have. */
  hasStock: boolean;
  /** Given when that is not known. */
  askForStock?: (() => unknown) | undefined;
}

/** A scanned product: its price first, then everything else that is known. */
export const PricedProduct = ({ product, hasStock, askForStock }: PricedProductProps) => (
  <article class="stack offer-page">
    <div style={{ '--picture-ground': product.BackgroundColor || undefined }}>
      <ProductImageWithPriceTag
        ImageUrl={product.ProductUrl}
        TagType={product.PromoPrice > 0 ? PriceTagType.directPromoPriceTag : PriceTagType.regularPriceTag}
        PromoPrice={product.PromoPrice || product.RegularPrice}
        RegularPrice={product.RegularPrice}
        // A single piece may cost more, and small phones show the conditions only further down.
        BottomLine={product.MixConversions.length ? t.conditions : ''}
        Unit={product.MarketingUnit}
        Novelty={product.IsNovelty}
        NoveltyData={useNoveltyBadge()}
      />
    </div>
    <header class="stack tight">
      <h2>{product.Name}</h2>
      {product.ReferencePrice > 0 && <ReferencePrice product={product} />}
      {/* How many one has to buy for the price in the picture above. */}
      {product.MixConversions.length > 0 && (
        <ul class="font-bold">
          {product.MixConversions.map((conversion) => (
            <li key={conversion}>{conversion}</li>
          ))}
        </ul>
      )}
      {product.DefaultStore.Name && (
        <p class="row">
          <Icon name="storePin" />
          {t.priceIn(product.DefaultStore.Name)}
        </p>
      )}
      <p>{product.MarketingdescriptionPIM}</p>
    </header>
    {product.PromotionValidPeriod && (
      <p class="row font-bold">
        <Icon name="calendar" />
        {t.offer + product.PromotionValidPeriod.toLowerCase()}
      </p>
    )}
    {hasStock && <Stock product={product} />}
    {askForStock && <UnknownStock again={askForStock} />}
    <Fact name={t.composition}>{product.Compositions}</Fact>
    <Fact name={t.allergens}>{product.Allergens}</Fact>
  </article>
);

function Stock({ product: { DefaultStore, StockList: others } }: { product: PriceCheckerProductRec }) {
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
