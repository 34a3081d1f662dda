import { type Column, type Sql, sql } from '../../runtime/database/sql.ts';
import type { Table } from '../../runtime/database/table.ts';
import { currentDay } from '../../runtime/values/clock.ts';
import { noDate } from '../../runtime/values/dateTime.ts';

interface Period {
  OffersStartDate: string;
  OffersEndDate: string;
}

/** A condition: the offer holds today. First and last day count, and an unknown day sets no limit. */
export function isCurrent<Row extends Period>(table: Table<Row>): Sql {
  const { OffersStartDate, OffersEndDate } = table.column as Record<keyof Period, Column<string>>;
  const day = currentDay.value;
  return sql`${OffersStartDate} <= ${day} AND (${OffersEndDate} >= ${day} OR ${OffersEndDate} = ${noDate})`;
}
