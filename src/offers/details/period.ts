import { LocalLeaflet, type LocalLeafletRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { type Column, type Sql, sql } from '../../runtime/database/sql.ts';
import type { Table } from '../../runtime/database/table.ts';
import { currentDay, currentTime } from '../../runtime/values/clock.ts';
import { noDate, noDateTime, toMoment } from '../../runtime/values/dateTime.ts';

// When offers and leaflets hold: an offer through the whole of its last day, a leaflet to its last minute. Each rule
// stands here once for a row that was read, and once for the database.

interface OfferDays {
  OffersStartDate: string;
  /** `noDate` when the offer has no end. */
  OffersEndDate: string;
  /** Some offers of carousels hold whatever their days say. */
  IsIgnoreDate?: boolean;
}

export const isOver = ({ OffersEndDate, IsIgnoreDate }: OfferDays): boolean =>
  !IsIgnoreDate && OffersEndDate > noDate && OffersEndDate < currentDay.value;

/** A condition: the offer has begun, and is not over. */
export function isCurrent<Row extends OfferDays>(table: Table<Row>): Sql {
  const columns = table.column as { [Name in keyof OfferDays]: Column<OfferDays[Name]> };
  const { OffersStartDate: start, OffersEndDate: end, IsIgnoreDate } = columns;
  const day = currentDay.value;
  const isInside = sql`${start} <= ${day} AND (${end} >= ${day} OR ${end} = ${noDate})`;
  return IsIgnoreDate ? sql`(${IsIgnoreDate.is(true)} OR ${isInside})` : isInside;
}

/** The moment at which an offer with this last day will be over, if that is tonight. */
export function endTonight(lastDay: string): number | undefined {
  if (lastDay !== currentDay.value) return undefined;
  const midnight = toMoment(lastDay);
  midnight.setDate(midnight.getDate() + 1);
  return midnight.getTime();
}

/** A leaflet whose end is not known is never over. */
export const isLeafletOver = ({ PublicationEndDate }: LocalLeafletRec): boolean =>
  PublicationEndDate > noDateTime && PublicationEndDate < currentTime.value;

/** A condition: the leaflet is published, and not over. */
export function isLeafletCurrent(): Sql {
  const { PublicationStartDate: start, PublicationEndDate: end } = LocalLeaflet.column;
  const time = currentTime.value;
  return sql`${start} <= ${time} AND (${end} >= ${time} OR ${end} = ${noDateTime})`;
}
