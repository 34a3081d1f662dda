import { isOpenElsewhere } from '../platform/sqlDatabase/openSqlDatabase.ts';
import { awaitSession, ownerOfData, userOfSession } from '../runtime/calls/session.ts';
import { openDatabase, type SqlEngine } from '../runtime/database/database.ts';
import { prepareTables } from '../runtime/database/prepareTables.ts';
import { replaceWhenDamaged } from '../runtime/database/replaceWhenDamaged.ts';
import { readSavedVariables, savedVariables, saveVariables } from '../runtime/database/savedVariables.ts';
import {
  adoptVariables,
  forgetCustomersVariables,
  saveEveryVariable,
  takeUnsaved,
} from '../runtime/values/clientVariables.ts';
import { report } from '../runtime/work/failures.ts';
import { renewCardCopy } from './customer/customerActions.ts';
import { forgetCustomer } from './forgetCustomer.ts';
import { tables } from './tables.ts';

/**
 * Opens the phone's database, which is the truth for all that lasts, and brings to it what the first screen has
 * read of the quick copy. `whenEmpty` sees to it that everything is asked for again.
 */
export function openStore(file: SqlEngine, whenEmpty: () => void): void {
  // A copy that was cut off in the middle of a logout must not show a card until the database is open.
  if (ownerOfData.peek() !== userOfSession.peek()) forgetCustomersVariables();
  const prepare = async (engine: SqlEngine) => {
    const { isNew } = await prepareTables(engine, [savedVariables, ...tables]);
    // What this window has noted beside the one before is older than what that one has left.
    if (isOpenElsewhere.peek()) takeUnsaved();
    if (!isNew) return adoptVariables(await readSavedVariables(engine));
    whenEmpty();
    saveEveryVariable();
  };
  const engine = replaceWhenDamaged(file, async () => {
    report(new Error('the database has begun anew'), 'openStore');
    await prepare(file);
    saveVariables();
    for (const table of tables) table.changed();
  });
  const opened = prepare(engine).then(() => clearAway(engine));
  openDatabase(opened.then(() => engine));
  awaitSession(opened.then(renewCardCopy));
}

/** After a sudden end, the tables may hold the data of somebody else than the session, or of nobody. */
async function clearAway(engine: SqlEngine): Promise<void> {
  saveVariables();
  if (ownerOfData.peek() !== userOfSession.peek()) await forgetCustomer(engine);
}
