import { now } from '../../runtime/values/dateTime.ts';
import { changeCustomer } from '../../store/customer/changeCustomer.ts';
import { GetLocalCustomer, type LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';

type Payments = Pick<LocalCustomerRec, 'BlikStartingPoint' | 'IsBlikFullSetUp' | 'IsBlikPaymentOn'>;

/** The time tells the back end that the phone knows better when the two next compare their data. */
async function storePayments(change: (customer: LocalCustomerRec) => Partial<Payments>): Promise<void> {
  const customer = await GetLocalCustomer();
  // Who has signed out meanwhile must not come back as an empty row.
  if (customer) await changeCustomer(() => ({ ...change(customer), UpdatedOn: now() }));
}

export const storeStartingPoint = (BlikStartingPoint: boolean) =>
  storePayments(() => ({ BlikStartingPoint }));

/** Who began at the card pays with it at once; from the menu, payments are set up and stay off. */
export const storeSetUp = () =>
  storePayments(({ BlikStartingPoint }) => ({ IsBlikFullSetUp: true, IsBlikPaymentOn: !BlikStartingPoint }));

export const storeSwitchedOff = () =>
  storePayments(() => ({ IsBlikFullSetUp: false, IsBlikPaymentOn: false }));
