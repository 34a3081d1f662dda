import { ProductCardSkeleton } from '../../components/offerCard/ProductCardSkeleton.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import type { Onward } from '../../runtime/work/Way.ts';
import type { carouselMark } from './countImpressions.ts';
import './carouselHeader.css';
import { TappableCard } from './TappableCard.tsx';

interface CarouselHeaderProps {
  ImageURL: string;
  label: string;
  mark: ReturnType<typeof carouselMark>;
  leadsNowhere: boolean;
  onClick(): Onward;
}

/** The picture before a carousel's offers. Its place is kept while it loads, so that the offers do not move. */
export function CarouselHeader({ ImageURL, mark, ...card }: CarouselHeaderProps) {
  if (!ImageURL) return null;
  return (
    <li {...mark} class={`carousel-header ${mark.class}`}>
      <TappableCard {...card}>
        <ImgWithSkeleton
          Src={ImageURL}
          ExtendedClass="carousel-card-size"
          skeleton={<ProductCardSkeleton ExtendedClass="carousel-card-size" />}
        />
      </TappableCard>
    </li>
  );
}
