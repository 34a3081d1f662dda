import type { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { Skeletons_Generic } from '../../components/offerCard/Skeletons_Generic.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';

/** A picture between the offers of a carousel. */
export const CarouselStaticContent = ({ row, Size }: { row: LocalCarouselRec; Size: ProductCard_Size }) => (
  <ImgWithSkeleton
    Src={row.ImageURL}
    ExtendedClass={`offer-list-picture ${Size}`}
    skeleton={<Skeletons_Generic IsShowSkeleton CardSize={Size} />}
  />
);
