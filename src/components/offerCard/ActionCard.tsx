import type { ComponentChildren } from 'preact';
import type { ProductCard_RibbonType } from '../../theme/cards/ProductCard_RibbonType.ts';
import type { ProductCard_Size } from '../../theme/cards/ProductCard_Size.ts';
import { Ribbon } from './Ribbon.tsx';
import './actionCard.css';
import './cardText.css';

interface ActionCardProps {
  ExtendedClass?: string;
  Size?: ProductCard_Size | '';
  RibbonType?: ProductCard_RibbonType;
  RibbonText?: string;

  picture?: ComponentChildren;
  priceTag?: ComponentChildren;
  title?: ComponentChildren;
  description?: ComponentChildren;
  /** The days of the promotion. */
  tag?: ComponentChildren;
}

/** A promotion that has both a picture of its own and a price. */
export const ActionCard = ({ ExtendedClass = '', Size = '', ...props }: ActionCardProps) => (
  <article class={`offer-card action-card ${Size} ${ExtendedClass}`}>
    <Ribbon {...props} />
    <div class="action-card_picture">{props.picture}</div>
    <div class="action-card_text card-text">
      <h3>{props.title}</h3>
      <p>{props.description}</p>
      <div class="action-card_tag">{props.tag}</div>
    </div>
    <div class="action-card_price">{props.priceTag}</div>
  </article>
);
