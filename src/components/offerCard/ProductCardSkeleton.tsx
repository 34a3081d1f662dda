import { Icon } from '../icons/Icon.tsx';
import type { ProductCard_Size } from './ProductCard_Size.ts';
import './skeletons.css';

interface ProductCardSkeletonProps {
  /** The size of the card whose picture is loading. Without one, the placeholder fills its container. */
  CardSize?: ProductCard_Size | '';
  ExtendedClass?: string;
}

/** The placeholder of a product's picture. It does not move, because it stays when there is no picture. */
export const ProductCardSkeleton = ({ CardSize = '', ExtendedClass = '' }: ProductCardSkeletonProps) => (
  <div class={`picture-skeleton ${CardSize} ${ExtendedClass}`}>
    <Icon name="basket" />
  </div>
);
