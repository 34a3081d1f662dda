import { groupBy } from '../values/groupBy.ts';
import type { SqlEngine, Statement } from './database.ts';

/** What a table's declaration says to the database. */
export interface StoredTable {
  physicalName: string;
  columnDefinitions: ReadonlyMap<string, string>;
}

/**
 * Brings the phone's file to what this version of the app declares, and keeps its rows: new tables and columns are
 * added by themselves. Tells whether the file was empty.
 */
export async function prepareTables(
  engine: SqlEngine,
  tables: readonly StoredTable[],
): Promise<{ isNew: boolean }> {
  const [columns] = await engine.run([
    {
      text: `SELECT tables.name, columns.name FROM sqlite_schema AS tables
             JOIN pragma_table_info(tables.name) AS columns WHERE tables.type = 'table'`,
    },
  ]);
  const present = groupBy(columns?.rows ?? [], ([table]) => table);
  const isNew = present.size === 0;
  const changes = tables.flatMap((table) => {
    const names = present.get(table.physicalName)?.map(([, column]) => String(column));
    return addMissing(table, names);
  });
  // Nothing is written without need: a full phone can still be read.
  if (changes.length) await engine.run(changes);
  return { isNew };
}

function addMissing(
  { physicalName, columnDefinitions }: StoredTable,
  present: string[] | undefined,
): Statement[] {
  if (!present)
    return [{ text: `CREATE TABLE "${physicalName}" (${[...columnDefinitions.values()].join(', ')})` }];
  return [...columnDefinitions]
    .filter(([name]) => !present.includes(name))
    .map(([, definition]) => ({ text: `ALTER TABLE "${physicalName}" ADD COLUMN ${definition}` }));
}
