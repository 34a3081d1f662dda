import type { Table } from '../runtime/database/table.ts';

/** The back end sends a list whole: rows that it sends no more go. A list that an answer leaves out changes nothing. */
export async function saveWhole<Row extends object>(
  table: Table<Row>,
  rows: readonly Row[] | undefined,
): Promise<void> {
  if (rows) await table.replaceAll(rows);
}
