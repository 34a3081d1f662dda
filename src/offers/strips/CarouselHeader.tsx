import { useSignal } from '@preact/signals';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import type { Onward } from '../../runtime/work/Way.ts';
import type { carouselMark } from './countImpressions.ts';
import './carouselHeader.css';
import { TappableCard } from './TappableCard.tsx';

interface CarouselHeaderProps {
  ImageURL: string;
  label: string;
  mark: ReturnType<typeof carouselMark>;
  /** The picture may lead nowhere. */
  onClick: (() => Onward) | '';
}

/** The picture before a carousel's offers. One that never comes gives way to them. */
export function CarouselHeader({ ImageURL, label, mark, onClick }: CarouselHeaderProps) {
  const isMissing = useSignal(!ImageURL);
  if (isMissing.value) return null;
  return (
    <li {...mark} class={`carousel-header ${mark.class}`} onErrorCapture={() => (isMissing.value = true)}>
      <TappableCard label={label} onClick={onClick || undefined}>
        <ImgWithSkeleton
          Src={ImageURL}
          ExtendedClass="carousel-card-size"
          skeleton={<div class="carousel-card-size skeleton" />}
        />
      </TappableCard>
    </li>
  );
}
