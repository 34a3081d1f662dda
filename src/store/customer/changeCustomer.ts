import { GetLocalCustomer, LocalCustomer, LocalCustomerRec } from './LocalCustomer.ts';

let lastWrite: Promise<unknown> = Promise.resolve();

/**
 * Lets one writer of the customer's row in after the other. Two at once would each write back what they
 * had read, and lose the other's columns, or make a second row.
 */
export function inTurn<T>(write: () => Promise<T>): Promise<T> {
  const turn = lastWrite.then(write);
  lastWrite = turn.catch(() => {});
  return turn;
}

export type CustomerColumns = Partial<LocalCustomerRec>;

/** Changes some columns of the customer's row, and makes the row when there is none. */
export function changeCustomer(columns: () => CustomerColumns | Promise<CustomerColumns>): Promise<void> {
  return inTurn(async () => {
    const customer = (await GetLocalCustomer()) ?? LocalCustomerRec();
    await LocalCustomer.createOrUpdate({ ...customer, ...(await columns()) });
  });
}
