import type { ProductCard_RibbonType } from './ProductCard_RibbonType.ts';
import './ribbon.css';

export interface RibbonProps {
  RibbonType?: ProductCard_RibbonType;
  RibbonText?: string;
}

/** A short word in the corner of an offer card. Without one there is no ribbon. */
export const Ribbon = ({ RibbonType, RibbonText }: RibbonProps) =>
  RibbonText ? <p class={`ribbon ${RibbonType ?? ''}`}>{RibbonText}</p> : null;
