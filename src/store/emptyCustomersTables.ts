import type { SqlEngine } from '../runtime/database/database.ts';
import { deleteCustomersVariables } from '../runtime/database/savedVariables.ts';
import { background } from '../runtime/work/run.ts';
import { tablesOfCustomer } from './tables.ts';

/** Deletes all that the database holds of the customer, in one step, and leaves no trace of it in the file. */
export async function emptyCustomersTables(database: SqlEngine): Promise<void> {
  try {
    await database.run([...tablesOfCustomer.map(({ emptying }) => emptying), deleteCustomersVariables]);
    await database.leaveNoTrace();
  } catch (failure) {
    // A full phone has no room for deleting either. The next customer must not find this one's data for that.
    background('emptyCustomersTables', () => Promise.reject(failure));
    await database.beginAnew();
  }
  for (const table of tablesOfCustomer) table.changed();
}
