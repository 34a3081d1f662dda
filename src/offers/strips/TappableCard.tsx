import type { ComponentChildren } from 'preact';
import { useId } from 'preact/hooks';
import { TitleId } from '../../components/offerCard/CardTitle.tsx';
import { DescriptionId } from '../../components/offerCard/DescriptionId.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import './tappableCard.css';

interface TappableCardProps {
  /** What screen readers call a card without a title, such as a picture. */
  label?: string;
  onClick?: (() => Onward) | undefined;
  /** A mere picture, or anything else that leads nowhere: a tap on it counts, but it is no button. */
  leadsNowhere?: boolean;
  children: ComponentChildren;
}

/**
 * A card that is one large button. The button lies over the card and not around it, so that the card may have others.
 * It stands in the card's heading: whoever goes from heading to heading can open what they hear of.
 */
export function TappableCard({ label, onClick, leadsNowhere, children }: TappableCardProps) {
  const title = useId();
  const description = useId();
  return leadsNowhere ? (
    // biome-ignore lint/a11y: There is nothing to do here, for nobody. Only the reports want to know of taps.
    <div class="tappable-card" onClick={onClick}>
      <span class="visually-hidden">{label}</span>
      {children}
    </div>
  ) : (
    <div class="tappable-card">
      <h3>
        <button
          type="button"
          aria-label={label}
          aria-labelledby={title}
          aria-describedby={description}
          onClick={() => onClick?.()}
        />
      </h3>
      <TitleId.Provider value={title}>
        <DescriptionId.Provider value={description}>{children}</DescriptionId.Provider>
      </TitleId.Provider>
    </div>
  );
}
