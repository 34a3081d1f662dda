import { deferred } from '../work/deferred.ts';
import type { SqlValue } from './sql.ts';

export interface Statement {
  text: string;
  /** Bound to the statement's question marks. */
  values?: readonly SqlValue[];
  /** The statement runs once for each of these. Only the last statement of a transaction may have them. */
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
  /** Removes what the file still holds of deleted rows. */
  leaveNoTrace(): Promise<void>;
  /** Replaces the file by an empty one. That works on a full phone too. */
  beginAnew(): Promise<void>;
}

let opened = deferred<SqlEngine>();
let isOpening = false;

/** Every operation waits for the database, so screens may ask before it is open. */
export function openDatabase(engine: SqlEngine | Promise<SqlEngine>): void {
  isOpening = true;
  opened.resolve(engine);
}

/** Whoever never opens the database would wait for good, without a word. */
function tellIfForgotten(): void {
  if (!isOpening) console.error('The phone’s data is waited for, but nothing has opened the database');
}

/** For tests: the next operation waits for a new database. */
export function closeDatabase(): void {
  opened = deferred();
  isOpening = false;
}

export const openedDatabase = () => opened.promise;

export function runStatements(statements: readonly Statement[]): Promise<StatementResult[]> {
  if (!isOpening) setTimeout(tellIfForgotten, 5_000);
  return opened.promise.then((engine) => engine.run(statements));
}
