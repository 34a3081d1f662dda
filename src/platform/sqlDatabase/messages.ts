import type { Statement, StatementResult } from '../../runtime/database/database.ts';
import type { SqlValue } from '../../runtime/database/sql.ts';

export type PageMessage =
  /** Rows for the last statement of the transaction that comes under this number. */
  | { id: number; rows: SqlValue[][] }
  | { id: number; statements: readonly Statement[] }
  | { id: number; order: Order };

export type Order =
  /** Fails when the file is out of reach, though the database may still answer from memory. */
  'reachFile' | 'leaveNoTrace' | 'beginAnew';

export type WorkerMessage =
  /** Another window of the app holds the database: this one goes on when it is closed. */
  | { state: 'waiting' }
  /** The browser keeps nothing: all is lost when this page is closed. */
  | { state: 'forgetful' }
  /** The engine has not come. */
  | { state: 'incomplete' }
  | { id: number; results: StatementResult[] }
  | { id: number; failure: string; isDamage: boolean };
