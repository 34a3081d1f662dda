/*
 * Runs as a worker that measures the plain speed of SQLite, to compare the app's own store with.
 * One message brings the column definitions and the rows. They are written three times into a
 * fresh table, and the shortest time goes back in milliseconds.
 */
import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import type { SqlValue } from '../src/runtime/database/sql.ts';

/** Writes rows with nothing but the engine's prepared statement, and tells how long that took. */
addEventListener('message', async ({ data }: MessageEvent<{ create: string; rows: SqlValue[][] }>) => {
  const sqlite3 = await sqlite3InitModule();
  const files = await sqlite3.installOpfsSAHPoolVfs({ name: 'bare', directory: '.bare' });
  const database = new files.OpfsSAHPoolDb('/bare.db');
  database.exec('PRAGMA locking_mode=exclusive; PRAGMA journal_mode=WAL; PRAGMA synchronous=NORMAL');
  database.exec(`DROP TABLE IF EXISTS bare; CREATE TABLE bare (${data.create})`);
  const times = [1, 2, 3].map(() => {
    const start = performance.now();
    database.transaction(() => {
      // One mark for each value of the first row, so three columns give "?, ?, ?". There has to be
      // a row, and all rows need the same length.
      const marks = data.rows[0]?.map(() => '?').join(', ');
      const insert = database.prepare(`INSERT OR REPLACE INTO bare VALUES (${marks})`);
      for (const row of data.rows) insert.bind(row).stepReset();
      insert.finalize();
    });
    return performance.now() - start;
  });
  postMessage(Math.min(...times));
});
