import { signal } from '@preact/signals-core';
import type { SqlEngine, Statement, StatementResult } from '../../runtime/database/database.ts';
import type { SqlValue } from '../../runtime/database/sql.ts';
import type { PageMessage, WorkerMessage } from './messages.ts';

/** Whether another window of the app holds the database, and this one has to wait. */
export const isOpenElsewhere = signal(false);

const rowsAtOnce = 500;

/** The database in the browser's private file system. It works in a worker, away from the page. */
export function openSqlDatabase(): SqlEngine {
  const worker = new Worker(new URL('./databaseWorker.ts', import.meta.url), { type: 'module' });
  const waiting = new Map<number, PromiseWithResolvers<StatementResult[]>>();
  let lastId = 0;

  worker.addEventListener('message', ({ data }: MessageEvent<WorkerMessage>) => {
    if ('state' in data) {
      isOpenElsewhere.value = data.state === 'waiting';
      return;
    }
    const asked = waiting.get(data.id);
    waiting.delete(data.id);
    if ('results' in data) asked?.resolve(data.results);
    else asked?.reject(new Error(data.failure));
  });

  const post = (message: PageMessage) => worker.postMessage(message);

  /** Making and handing over thousands of rows in one go would hold the page up. */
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

  return {
    run: async (statements) => {
      const id = ++lastId;
      const asked = Promise.withResolvers<StatementResult[]>();
      waiting.set(id, asked);
      const sent: Statement[] = [];
      for (const statement of statements)
        sent.push(
          statement.rows ? { ...statement, rows: await sendRowsAhead(id, statement.rows) } : statement,
        );
      post({ id, statements: sent });
      return asked.promise;
    },
  };
}
