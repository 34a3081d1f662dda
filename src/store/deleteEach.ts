import type { Table } from '../runtime/table.ts';

/** Deletes the rows with these keys, one after another. A key without a row changes nothing. */
export async function deleteEach<Row extends object>(
  table: Table<Row>,
  keys: readonly number[],
): Promise<void> {
  for (const key of [...keys]) await table.delete(key);
}
