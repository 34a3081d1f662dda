import type { ComponentChildren } from 'preact';
import type { Onward } from '../../runtime/work/Way.ts';
import './tappableCard.css';

interface TappableCardProps {
  /** What screen readers call the card. */
  label: string;
  /** Without it the card is no button. */
  onClick?: (() => Onward) | false | undefined;
  children: ComponentChildren;
}

/** A card that is one large button. The button lies over the card and not around it, so that the card may have others. */
export const TappableCard = ({ label, onClick, children }: TappableCardProps) => (
  <div class="tappable-card">
    {onClick ? (
      <button type="button" aria-label={label} onClick={() => onClick()} />
    ) : (
      <span class="visually-hidden">{label}</span>
    )}
    {children}
  </div>
);
