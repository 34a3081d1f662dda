import { Icon } from '../icons/Icon.tsx';
import './offerPeriod.css';

/** The days of an offer, as a card shows them. */
export const OfferPeriod = ({ days }: { days: string }) =>
  days ? (
    <p class="offer-period">
      <Icon name="calendar" />
      {days}
    </p>
  ) : null;
