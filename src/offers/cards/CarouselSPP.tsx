import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { SppCard } from './SppCard.tsx';

/** A product of a carousel. */
export const CarouselSPP = ({ Spp }: { Spp: SppDetailsRec }) => (
  <SppCard Spp={Spp} Size={ProductCard_Size.largest} countsDown />
);
