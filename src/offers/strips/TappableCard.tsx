import type { ComponentChildren } from 'preact';
import type { Onward } from '../../runtime/work/Way.ts';
import './tappableCard.css';

interface TappableCardProps {
  /** What the tap opens, or what is shown, for those who do not see the card. */
  label: string;
  /** Without it the card leads nowhere, and is no button. */
  onClick?: (() => Onward) | false | undefined;
  children: ComponentChildren;
}

/**
 * A card that is one large button. The button lies over the card instead of around it: what the card itself
 * offers to tap stays above.
 */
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
