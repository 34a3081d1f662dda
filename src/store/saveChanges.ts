import type { Table } from '../runtime/database/table.ts';
import { NullDateTime } from '../runtime/values/dateTime.ts';

/**
 * Writes what the back end has sent since the moment that it was told. Without one it has sent everything, and
 * rows that it sends no more go. A list that an answer leaves out changes nothing.
 */
export async function saveChanges<Row extends object>(
  table: Table<Row>,
  rows: readonly Row[] | undefined,
  since: string,
): Promise<void> {
  if (!rows) return;
  if (since === NullDateTime) await table.replaceAll(rows);
  else await table.createOrUpdateAll(rows);
}
