import { SppCard, type SppCardProps } from './SppCard.tsx';

/** A product of a carousel. */
export const CarouselSPP = (props: SppCardProps) => <SppCard {...props} countsDown />;
