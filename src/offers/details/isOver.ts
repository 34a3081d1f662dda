import { currentDay } from '../../runtime/values/clock.ts';
import { noDate } from '../../runtime/values/dateTime.ts';
import type { OfferRow } from './OfferRow.ts';

/** The offer's last day has passed. Some have none, and of some the days do not count. */
export const isOver = ({ OffersEndDate, IsIgnoreDate }: OfferRow): boolean =>
  !IsIgnoreDate && OffersEndDate > noDate && OffersEndDate < currentDay.value;
