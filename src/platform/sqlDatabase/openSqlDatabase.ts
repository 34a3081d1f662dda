import { signal } from '@preact/signals-core';
import {
  DamagedDatabase,
  type SqlEngine,
  type Statement,
  type StatementResult,
} from '../../runtime/database/database.ts';
import type { SqlValue } from '../../runtime/database/sql.ts';
import { type Deferred, deferred } from '../../runtime/work/deferred.ts';
import { turns } from '../../runtime/work/turns.ts';
import type { Order, PageMessage, WorkerMessage } from './messages.ts';

/** Whether another window of the app holds the database, and this one has to wait. `takeOver` ends it. */
export const isOpenElsewhere = signal(false);

/** Whether the browser keeps nothing for the app beyond this page. */
export const isForgetful = signal(false);

const rowsAtOnce = 500;

/**
 * The database in the browser's private file system. It works in a worker, away from the page. `hasNotLoaded` hears of
 * it when a part of its code has not come: then only loading the page anew brings a database.
 */
export function openSqlDatabase(hasNotLoaded: (failure: unknown) => void = () => {}): SqlEngine {
  const worker = new Worker(new URL('./databaseWorker.ts', import.meta.url), { type: 'module' });
  const waiting = new Map<number, Deferred<StatementResult[]>>();
  let lastId = 0;

  worker.addEventListener('message', ({ data }: MessageEvent<WorkerMessage>) => {
    if ('state' in data) {
      if (data.state === 'incomplete') fail();
      else (data.state === 'waiting' ? isOpenElsewhere : isForgetful).value = true;
      return;
    }
    const asked = waiting.get(data.id);
    waiting.delete(data.id);
    if ('results' in data) asked?.resolve(data.results);
    else asked?.reject(new (data.isDamage ? DamagedDatabase : Error)(data.failure));
  });

  function fail(): void {
    const failure = new Error('the database did not load');
    for (const { reject } of waiting.values()) reject(failure);
    waiting.clear();
    hasNotLoaded(failure);
  }
  worker.addEventListener('error', fail);

  const post = (message: PageMessage) => worker.postMessage(message);

  /** Sends rows before their statement, in parts: thousands in one go would hold the page up. Gives the last part. */
  async function sendRowsAhead(id: number, rows: Iterable<SqlValue[]>): Promise<SqlValue[][]> {
    let part: SqlValue[][] = [];
    for (const row of rows) {
      part.push(row);
      if (part.length < rowsAtOnce) continue;
      post({ id, rows: part });
      part = [];
      await new Promise((resolve) => setTimeout(resolve));
    }
    return part;
  }

  async function sendStatements(id: number, statements: readonly Statement[]): Promise<void> {
    const sent: Statement[] = [];
    for (const statement of statements)
      sent.push(statement.rows ? { ...statement, rows: await sendRowsAhead(id, statement.rows) } : statement);
    post({ id, statements: sent });
  }

  // A later statement must not overtake rows that are still being sent.
  const inTurn = turns();

  function ask(send: (id: number) => void | Promise<void>): Promise<StatementResult[]> {
    const id = ++lastId;
    const asked = deferred<StatementResult[]>();
    waiting.set(id, asked);
    inTurn(async () => send(id)).catch(asked.reject);
    return asked.promise;
  }

  const order = async (name: Order) => void (await ask((id) => post({ id, order: name })));

  // In the background, iOS may end the process that holds the file. Only a new page gets it back.
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'visible')
      order('reachFile').catch((failure) => failure instanceof DamagedDatabase || location.reload());
  });
  // Safari keeps a page that was left, and with its worker the lock: the app could not open again.
  window.addEventListener('pagehide', ({ persisted }) => persisted && worker.terminate());
  window.addEventListener('pageshow', ({ persisted }) => persisted && location.reload());

  return {
    run: (statements) => ask((id) => sendStatements(id, statements)),
    leaveNoTrace: () => order('leaveNoTrace'),
    beginAnew: () => order('beginAnew'),
  };
}
