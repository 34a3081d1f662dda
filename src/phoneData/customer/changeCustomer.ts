import { turns } from '../../runtime/work/turns.ts';
import { keepCardCopy } from './cardCopy.ts';
import { GetLocalCustomer, LocalCustomer, LocalCustomerRec } from './LocalCustomer.ts';

/**
 * Runs what writes the customer's row one after the other. Two at once would each write back what they had read, and
 * lose the other's columns, or make a second row.
 */
export const inCustomersTurn = turns();

export type CustomerColumns = Partial<LocalCustomerRec>;

/**
 * Changes some columns of the customer's row, and makes the row when there is none. `columns` gets the row as it is
 * then: it may have changed since the caller read it.
 */
export function changeCustomer(
  columns: (customer: LocalCustomerRec) => CustomerColumns | Promise<CustomerColumns>,
): Promise<void> {
  return inCustomersTurn(async () => {
    const customer = (await GetLocalCustomer()) ?? LocalCustomerRec();
    const changed = { ...customer, ...(await columns(customer)) };
    await LocalCustomer.createOrUpdate(changed);
    keepCardCopy(changed);
  });
}
