import type { ComponentChildren } from 'preact';
import { CropText } from '../CropText.ts';
import { Omnibus } from '../priceTag/Omnibus.tsx';
import { CardTitle } from './CardTitle.tsx';
import { OfferPeriod } from './OfferPeriod.tsx';
import { ProductCard_Size } from './ProductCard_Size.ts';
import { Ribbon, type RibbonProps } from './Ribbon.tsx';
import './productCard.css';
import './productCardText.css';
import './productCardSizes.css';

interface ProductCardProps extends RibbonProps {
  Size?: ProductCard_Size | '';
  Title?: string;
  /** What there is to say of the product, in a few words. */
  SubtitleText?: string;
  /** How much of it one customer may buy. */
  Limits?: string;
  /** The days of the offer. */
  OfferText?: string;
  OmnibusPrice?: number;
  OmnibusSale?: string;
  SavingDetails?: string;

  ProductImage?: ComponentChildren;
  PriceTag?: ComponentChildren;
  /** The time left. It takes the place of the days. */
  Timer2?: ComponentChildren;
}

/** How many characters of its texts a card has room for. */
const room = {
  [ProductCard_Size.small]: { subtitle: 47, subtitleWithOmnibus: 57, period: 20 },
  [ProductCard_Size.medium]: { subtitle: 64, subtitleWithOmnibus: 64, period: 15 },
  [ProductCard_Size.large]: { subtitle: 48, subtitleWithOmnibus: 48, period: 20 },
  [ProductCard_Size.largest]: { subtitle: 48, subtitleWithOmnibus: 52, period: 23 },
  '': { subtitle: Infinity, subtitleWithOmnibus: Infinity, period: Infinity },
};
const roomForSaving = 50;

/** One product at a promotion price, in the lists of offers. Long texts are cut to the card's room. */
export function ProductCard(props: ProductCardProps) {
  const { Size = '', SubtitleText = '', Limits, OfferText = '', OmnibusPrice = 0, OmnibusSale = '' } = props;
  const hasOmnibus = OmnibusPrice > 0 || OmnibusSale !== '';
  const { subtitle, subtitleWithOmnibus, period } = room[Size];
  return (
    <article class={`offer-card product-card ${Size}`}>
      <Ribbon {...props} />
      <div class="product-card_name-and-price">
        <div class="product-card_text">
          <CardTitle>{props.Title}</CardTitle>
          {/* No paragraph: shoppers who put more room between those would lose it. */}
          <div>{CropText(SubtitleText, hasOmnibus ? subtitleWithOmnibus : subtitle, true)}</div>
        </div>
        {props.PriceTag}
      </div>
      <div class="product-card_picture-and-terms">
        <div class="product-card_image">{props.ProductImage}</div>
        <div class="product-card_terms">
          {Limits && <p>{Limits}</p>}
          {props.Timer2 || <OfferPeriod days={CropText(OfferText, period)} />}
        </div>
      </div>
      <OmnibusAndSavings {...props} />
    </article>
  );
}

function OmnibusAndSavings({ OmnibusPrice = 0, SavingDetails = '', ...props }: ProductCardProps) {
  if (!SavingDetails && !OmnibusPrice) return null;
  return (
    <div class="product-card_extras">
      <Omnibus {...props} OmnibusPrice={OmnibusPrice} />
      {SavingDetails && <p class="saving-details">{CropText(SavingDetails, roomForSaving)}</p>}
    </div>
  );
}
