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
 * Opens the phone's database, and sets the variables to what it holds: the quick copy may be older. `whenEmpty` sees
 * to it that everything is asked for again.
 */
export function openStore(file: SqlEngine, whenEmpty: () => void): void {
  // After a logout that was cut off, the quick copy may still hold the card.
  if (ownerOfData.peek() !== userOfSession.peek()) forgetCustomersVariables();
  const prepare = async (engine: SqlEngine) => {
    const { isNew } = await prepareTables(engine, [savedVariables, ...tables]);
    // Another window has had the database until now, so its variables are newer than this one's.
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

/** Deletes the data of a former customer that a sudden end has left behind. */
async function clearAway(engine: SqlEngine): Promise<void> {
  saveVariables();
  if (ownerOfData.peek() !== userOfSession.peek()) await forgetCustomer(engine);
}
