import { turns } from '../../runtime/work/turns.ts';
import { keepCardCopy } from './cardCopy.ts';
import { GetLocalCustomer, LocalCustomer, LocalCustomerRec } from './LocalCustomer.ts';

/**
 * Lets one writer of the customer's row in after the other. Two at once would each write back what they
 * had read, and lose the other's columns, or make a second row.
 */
export const inTurn = turns();

export type CustomerColumns = Partial<LocalCustomerRec>;

/**
 * Changes some columns of the customer's row, and makes the row when there is none. What depends on the row as it
 * is reads the one that it gets: another may have been written since the caller looked.
 */
export function changeCustomer(
  columns: (customer: LocalCustomerRec) => CustomerColumns | Promise<CustomerColumns>,
): Promise<void> {
  return inTurn(async () => {
    const customer = (await GetLocalCustomer()) ?? LocalCustomerRec();
    const changed = { ...customer, ...(await columns(customer)) };
    await LocalCustomer.createOrUpdate(changed);
    keepCardCopy(changed);
  });
}
