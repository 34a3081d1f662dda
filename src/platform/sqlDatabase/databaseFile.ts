import type { Database, SAHPoolUtil, Sqlite3Static } from '@sqlite.org/sqlite-wasm';
import { hasStoredDatabase } from './hasStoredDatabase.ts';
import { reserve } from './reserve.ts';

/** Where the database lies. */
export interface DatabaseFile {
  /** Whether it outlives this page. */
  lasts: boolean;
  open(): Database;
  remove(): void;
}

const path = '/app.db';

/** What browsers say of a file that another page holds; WebKit has the second name for it. */
const isHeld = ({ name }: Error) => ['NoModificationAllowedError', 'InvalidStateError'].includes(name);

const options = {
  initialCapacity: 6,
  // Else a start that fails for a passing reason deletes everything that is stored.
  preserveOnInitFailure: true,
  forceReinitIfPreviouslyFailed: true,
};

async function install(sqlite3: Sqlite3Static): Promise<SAHPoolUtil> {
  for (;;)
    try {
      return await sqlite3.installOpfsSAHPoolVfs(options);
    } catch (failure) {
      // The page before may hold its files for a moment after it has given up its lock.
      if (isHeld(failure as Error)) await new Promise((resolve) => setTimeout(resolve, 50));
      else if ((failure as Error).name !== 'QuotaExceededError' || !(await reserve.giveUp())) throw failure;
    }
}

export async function findDatabaseFile(sqlite3: Sqlite3Static): Promise<DatabaseFile> {
  const files = await install(sqlite3).catch(async (failure) => {
    if (await hasStoredDatabase()) throw failure;
  });
  // A browser without private files, or a phone that is full from the first, still runs the app until it is closed.
  if (!files) return { lasts: false, open: () => new sqlite3.oo1.DB(':memory:'), remove: () => {} };
  // A first start that was cut off has made only some of them.
  await files.reserveMinimumCapacity(options.initialCapacity).catch(() => {});
  // On a full phone there may be no room for it.
  await reserve.keep().catch(() => {});
  return {
    lasts: true,
    open() {
      const database = new files.OpfsSAHPoolDb(path);
      try {
        // What is deleted is overwritten: a former customer's name must not be left in the file.
        database.exec(
          `PRAGMA locking_mode=exclusive; PRAGMA journal_mode=WAL; PRAGMA synchronous=NORMAL;
           PRAGMA secure_delete=ON`,
        );
        return database;
      } catch (failure) {
        database.close();
        throw failure;
      }
    },
    remove() {
      for (const name of files.getFileNames()) files.unlink(name);
    },
  };
}
