import { ownerOfData, userOfSession } from '../runtime/calls/session.ts';
import type { SqlEngine } from '../runtime/database/database.ts';
import { deleteCustomersVariables, writeStatements } from '../runtime/database/savedVariables.ts';
import { forgetCustomersVariables } from '../runtime/values/clientVariables.ts';
import { forgetLocale } from '../runtime/values/texts.ts';
import { report } from '../runtime/work/failures.ts';
import { tablesOfCustomer } from './tables.ts';

/**
 * Takes all that was the former customer's off the phone, and leaves no trace of it in the file. From then on the
 * phone belongs to whoever is signed in.
 */
export async function forgetCustomer(database: SqlEngine): Promise<void> {
  forgetCustomersVariables();
  forgetLocale();
  try {
    const emptying = tablesOfCustomer.map((table) => table.emptying);
    await writeStatements([...emptying, deleteCustomersVariables], database.run);
    await database.leaveNoTrace();
  } catch (failure) {
    // A full phone has no room for deleting either. The next customer must not find this one's data for that.
    report(failure, 'forgetCustomer');
    await database.beginAnew();
  }
  // Last of all: what a sudden end has left of the tables goes at the next start.
  ownerOfData.value = userOfSession.peek();
  for (const table of tablesOfCustomer) table.changed();
}
