import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { SppCard, type SppCardProps } from './SppCard.tsx';

/** A product among the customer's personal offers. */
export const J4U_Spp = (props: SppCardProps) => (
  <SppCard {...props} countsDown SkeletonSize={ProductCard_Size.large} />
);
