import { putBackUnsaved, takeUnsaved, watchVariables } from '../values/clientVariables.ts';
import { customersKeys } from '../values/quickCopy.ts';
import { background } from '../work/run.ts';
import { runStatements, type SqlEngine, type Statement, type StatementResult } from './database.ts';
import type { StoredTable } from './prepareTables.ts';

/** The table of the variables that last. Unlike the quick copy, it loses nothing when the app is closed suddenly. */
export const savedVariables: StoredTable = {
  physicalName: 'ClientVariable',
  columnDefinitions: new Map([
    ['Key', '"Key" TEXT NOT NULL PRIMARY KEY'],
    ['Value', '"Value" TEXT NOT NULL'],
  ]),
};

export const deleteCustomersVariables: Statement = {
  text: 'DELETE FROM "ClientVariable" WHERE "Key" LIKE ?',
  values: [`${customersKeys}%`],
};

const save = (variable: readonly [key: string, value: string]): Statement => ({
  text: 'INSERT OR REPLACE INTO "ClientVariable" ("Key", "Value") VALUES (?, ?)',
  values: variable,
});

export async function readSavedVariables(engine: SqlEngine): Promise<Map<string, string>> {
  const [found] = await engine.run([{ text: 'SELECT "Key", "Value" FROM "ClientVariable"' }]);
  return new Map(found?.rows.map(([key, value]) => [String(key), String(value)]));
}

let isSaving = false;

/** From now on the database gets every change a moment later, or together with the next rows. */
export function saveVariables(): void {
  isSaving = true;
  watchVariables(saveSoon);
  saveSoon();
}

let isDue = false;
function saveSoon(): void {
  if (isDue) return;
  isDue = true;
  queueMicrotask(() => {
    isDue = false;
    background('save variables', () => writeStatements([]));
  });
}

/** Writes rows together with the variables that have changed: all are kept, or none. */
export async function writeStatements(
  statements: readonly Statement[],
  run: SqlEngine['run'] = runStatements,
): Promise<StatementResult[]> {
  const variables = isSaving ? takeUnsaved() : [];
  if (!variables.length && !statements.length) return [];
  try {
    const results = await run([...variables.map(save), ...statements]);
    return results.slice(variables.length);
  } catch (failure) {
    putBackUnsaved(variables);
    // The variables get another try without the rows, which may have caused the failure.
    if (variables.length && statements.length) saveSoon();
    throw failure;
  }
}
