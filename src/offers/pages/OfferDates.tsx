import { NullDate } from '../../runtime/values/dateTime.ts';
import { texts } from '../../runtime/values/texts.ts';
import { Icon } from '../../theme/icons/Icon.tsx';
import { dayAndMonth } from '../cards/offerPeriod.ts';

const t = texts({
  'pl-PL': { from: 'Oferta od ', to: ' do ' },
  'en-001': { from: 'Offer from ', to: ' to ' },
});

/** The first and the last day of an offer, on its page. */
export const OfferDates = ({ start, end }: { start: string; end: string }) =>
  start > NullDate && end > NullDate ? (
    <p class="row font-bold">
      <Icon name="calendar" />
      <span>
        {t.from}
        {dayAndMonth(start)}
        {t.to}
        {dayAndMonth(end)}
      </span>
    </p>
  ) : null;
