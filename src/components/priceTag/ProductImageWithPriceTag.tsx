/*
 * Turns the plain values of an offer into a price tag through `priceTagOf`, and shows it with the
 * product's picture and an optional badge. The placeholder, the badge and the price are decided
 * independently, so one can be missing without the others.
 */
import { ProductCardSkeleton } from '../offerCard/ProductCardSkeleton.tsx';
import { ImgWithSkeleton } from '../pictures/ImgWithSkeleton.tsx';
import { Novelty } from '../pictures/Novelty.tsx';
import { Novelty2 } from '../pictures/Novelty2.tsx';
import { ProductCardPriceTag } from './ProductCardPriceTag.tsx';
import { priceTagOf } from './priceTagOf.ts';
import './productImage.css';

interface ProductImageWithPriceTagProps {
  ImageUrl?: string;
  TagType?: number;
  PromoPrice?: number;
  RegularPrice?: number;
  TopLine?: string;
  BottomLine?: string;
  /** What one gets for the price. */
  Unit?: string;
  Novelty?: boolean;
  /** The badge's own picture. */
  NoveltyData?: Uint8Array;
}

/** The large picture on a product's page, with its price. */
export function ProductImageWithPriceTag(props: ProductImageWithPriceTagProps) {
  // A missing price counts as 0, and then no tag is drawn. `Novelty` is not taken out here,
  // because it would hide the component of the same name.
  const { PromoPrice = 0, NoveltyData } = props;
  // A regular price of 0 leaves the header of a direct promotion empty instead of showing a zero
  // amount.
  const tag = priceTagOf({
    PriceTagTypeId: props.TagType ?? 0,
    PromoPrice,
    RegularPrice: props.RegularPrice ?? 0,
    TagTopLine: props.TopLine ?? '',
    TagBottomLine: props.BottomLine ?? '',
    MarketingUnit: props.Unit,
  });
  return (
    <div class="product-image-with-price-tag">
      <div class="product-image-with-price-tag__image">
        <ImgWithSkeleton Src={props.ImageUrl} skeleton={<ProductCardSkeleton />} />
      </div>
      {props.Novelty && (
        <div class="product-image-with-price-tag__novelty">
          {NoveltyData?.length ? <Novelty2 data={NoveltyData} /> : <Novelty />}
        </div>
      )}
      <div class="product-image-with-price-tag__price-tag">
        {PromoPrice > 0 && <ProductCardPriceTag {...tag} />}
      </div>
    </div>
  );
}
