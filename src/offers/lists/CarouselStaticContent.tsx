import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';

interface CarouselStaticContentProps {
  row: LocalCarouselRec;
  /** All cards are equally high. Then only pictures with a content of their own are shown. */
  isOneSize: boolean;
}

/** A picture between the offers of a carousel. */
export function CarouselStaticContent({ row, isOneSize }: CarouselStaticContentProps) {
  const { ImageURL, StaticContentId } = row;
  if (!StaticContentId && (isOneSize || !ImageURL)) return null;
  return (
    <Skeletons_Generic IsShowSkeleton={!ImageURL} CardSize={ProductCard_Size.largest}>
      <img class="offer-list-picture" src={ImageURL} alt="" loading="lazy" />
    </Skeletons_Generic>
  );
}
