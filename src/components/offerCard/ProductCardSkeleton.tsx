import { Icon } from '../icons/Icon.tsx';
import type { ProductCard_Size } from './ProductCard_Size.ts';
import './skeletons.css';

interface ProductCardSkeletonProps {
  /** Of the card whose picture is awaited. Without one, it fills its place. */
  CardSize?: ProductCard_Size | '';
  ExtendedClass?: string;
}

/** Stands for a product's picture. It does not move, since it stays where there is no picture. */
export const ProductCardSkeleton = ({ CardSize = '', ExtendedClass = '' }: ProductCardSkeletonProps) => (
  <div class={`picture-skeleton ${CardSize} ${ExtendedClass}`}>
    <Icon name="basket" />
  </div>
);
