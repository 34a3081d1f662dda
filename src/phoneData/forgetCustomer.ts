import { ownerOfData, userOfSession } from '../runtime/calls/session.ts';
import type { SqlEngine } from '../runtime/database/database.ts';
import { deleteCustomersVariables, writeStatements } from '../runtime/database/savedVariables.ts';
import { forgetCustomersVariables } from '../runtime/values/clientVariables.ts';
import { report } from '../runtime/work/failures.ts';
import { tablesOfCustomer } from './tables.ts';

/**
 * Removes the former customer's data from the phone, and every trace of them from the database's file. From then on
 * the phone belongs to the customer who is signed in, if any.
 */
export async function forgetCustomer(database: SqlEngine): Promise<void> {
  forgetCustomersVariables();
  try {
    const emptying = tablesOfCustomer.map((table) => table.emptying);
    await writeStatements([...emptying, deleteCustomersVariables], database.run);
    await database.leaveNoTrace();
  } catch (failure) {
    // A full phone may have no room for deleting. Then the whole file goes: the next customer must not find this
    // data.
    report(failure, 'forgetCustomer');
    await database.beginAnew();
  }
  // Last of all: after a sudden end, the next start sees the former owner here, and deletes the rest.
  ownerOfData.value = userOfSession.peek();
  for (const table of tablesOfCustomer) table.changed();
}
