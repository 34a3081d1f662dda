import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import type { SqlEngine } from '../../runtime/database/database.ts';
import { runInTransaction } from './runInTransaction.ts';

/** A database that lasts as long as the process. */
export async function openMemoryDatabase(): Promise<SqlEngine> {
  const sqlite3 = await sqlite3InitModule();
  let database = new sqlite3.oo1.DB(':memory:');
  return {
    run: async (statements) => runInTransaction(database, statements),
    leaveNoTrace: async () => {},
    async beginAnew() {
      database.close();
      database = new sqlite3.oo1.DB(':memory:');
    },
  };
}
