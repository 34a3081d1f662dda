import type { SqlValue } from './sql.ts';

export interface Statement {
  text: string;
  /** Bound to the statement's question marks. */
  values?: readonly SqlValue[];
  /** The statement runs once for each of these. Only the last one of a transaction has rows. */
  rows?: Iterable<SqlValue[]>;
}

export interface StatementResult {
  rows: SqlValue[][];
  lastKey: number;
}

/** The file cannot be read any more, now or ever. */
export class DamagedDatabase extends Error {
  override name = 'DamagedDatabase';
}

export interface SqlEngine {
  /** Runs all statements in one transaction: every one takes effect, or none. */
  run(statements: readonly Statement[]): Promise<StatementResult[]>;
  /** Afterwards the file holds nothing any more of what was deleted. */
  leaveNoTrace(): Promise<void>;
  /** Removes the file with all that it holds. That works on a full phone too. */
  beginAnew(): Promise<void>;
}

let opened = Promise.withResolvers<SqlEngine>();

/** Every operation waits for this, so screens may ask before the database is there. */
export function openDatabase(engine: SqlEngine | Promise<SqlEngine>): void {
  opened.resolve(engine);
}

/** For tests: the next operation waits for a new database. */
export function closeDatabase(): void {
  opened = Promise.withResolvers();
}

export const openedDatabase = () => opened.promise;

export const runStatements = (statements: readonly Statement[]): Promise<StatementResult[]> =>
  opened.promise.then((engine) => engine.run(statements));
