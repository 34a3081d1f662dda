import type { Database } from '@sqlite.org/sqlite-wasm';
import type { Statement, StatementResult } from '../../runtime/database/database.ts';
import type { SqlValue } from '../../runtime/database/sql.ts';

/** Runs the statements so that all of them take effect, or none. */
export function runInTransaction(database: Database, statements: readonly Statement[]): StatementResult[] {
  return database.transaction('IMMEDIATE', () =>
    statements.map((statement) => runStatement(database, statement)),
  );
}

function runStatement(database: Database, { text, values = [], rows }: Statement): StatementResult {
  const prepared = database.prepare(text);
  try {
    const found: SqlValue[][] = [];
    let bound: readonly SqlValue[] = [];
    for (const row of rows ?? [values]) {
      // A value stays bound until another takes its place, and most columns repeat from row to row.
      row.forEach((value, at) => {
        if (value !== bound[at]) prepared.bind(at + 1, value);
      });
      bound = row;
      while (prepared.step()) found.push(prepared.get([]) as SqlValue[]);
      prepared.reset();
    }
    return { rows: found, lastKey: Number(database.selectValue('SELECT last_insert_rowid()')) };
  } finally {
    prepared.finalize();
  }
}
