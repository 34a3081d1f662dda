import type { ComponentChildren } from 'preact';
import { CardTitle } from './CardTitle.tsx';
import type { ProductCard_Size } from './ProductCard_Size.ts';
import './actionCard.css';
import { Ribbon, type RibbonProps } from './Ribbon.tsx';

interface ActionCardProps extends RibbonProps {
  ExtendedClass?: string;
  Size?: ProductCard_Size | '';
  picture?: ComponentChildren;
  priceTag?: ComponentChildren;
  /** What the picture says, for screen readers. */
  title?: ComponentChildren;
  description?: ComponentChildren;
  /** The days of the promotion. */
  tag?: ComponentChildren;
}

/** A promotion that has both a picture of its own and a price. */
export const ActionCard = ({ Size = '', ExtendedClass = '', ...props }: ActionCardProps) => (
  <article class={`offer-card action-card ${Size} ${props.RibbonType ?? ''} ${ExtendedClass}`}>
    <Ribbon {...props} />
    <div class="action-card_picture">{props.picture}</div>
    <div class="visually-hidden">
      {props.title && <CardTitle>{props.title}</CardTitle>}
      {props.description && <p>{props.description}</p>}
    </div>
    <div class="action-card_footer">
      <div class="action-card_tag">{props.tag}</div>
      <div class="action-card_price">{props.priceTag}</div>
    </div>
  </article>
);
