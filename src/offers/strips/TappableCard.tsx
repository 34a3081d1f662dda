import type { ComponentChildren } from 'preact';
import './tappableCard.css';

interface TappableCardProps {
  /** What the tap opens, for those who do not see the card. */
  label: string;
  onClick(): unknown;
  children: ComponentChildren;
}

/**
 * A card that is one large button. The button lies over the card instead of around it: what the card itself
 * offers to tap stays above.
 */
export const TappableCard = ({ label, onClick, children }: TappableCardProps) => (
  <div class="tappable-card">
    <button type="button" aria-label={label} onClick={() => onClick()} />
    {children}
  </div>
);
