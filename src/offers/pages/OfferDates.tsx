import { Icon } from '../../components/icons/Icon.tsx';
import { noDate } from '../../runtime/values/dateTime.ts';
import { texts } from '../../runtime/values/texts.ts';
import { dayAndMonth } from '../cards/offerPeriod.ts';

const t = texts({
  'pl-PL': { period: (start: string, end: string) => `Oferta od ${start} do ${end}` },
  'en-001': { period: (start, end) => `Offer from ${start} to ${end}` },
});

/** The first and the last day of an offer, on its page. */
export const OfferDates = ({ start, end }: { start: string; end: string }) =>
  start > noDate && end > noDate ? (
    <p class="row font-bold">
      <Icon name="calendar" />
      <span>{t.period(dayAndMonth(start), dayAndMonth(end))}</span>
    </p>
  ) : null;
