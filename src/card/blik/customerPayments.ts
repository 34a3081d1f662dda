import { isSignedIn } from '../../runtime/calls/session.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { changeCustomer } from '../../store/customer/changeCustomer.ts';
import { GetLocalCustomer, type LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { bringNews } from '../../sync/bringNews.ts';
import { Customer_SetPaymentsSettings } from './blikCalls.ts';

type Payments = Pick<LocalCustomerRec, 'BlikStartingPoint' | 'IsBlikFullSetUp' | 'IsBlikPaymentOn'>;

/** Undefined for whoever has signed out meanwhile. The row of somebody who is there may still be on its way. */
async function presentCustomer(): Promise<LocalCustomerRec | undefined> {
  if (isSignedIn() && !(await GetLocalCustomer())) await bringNews();
  return GetLocalCustomer();
}

/** The time tells the back end that the phone knows better when the two next compare their data. */
async function storePayments(change: (customer: LocalCustomerRec) => Partial<Payments>): Promise<void> {
  if (!(await presentCustomer())) return;
  await changeCustomer((customer) => {
    const changed = { ...customer, ...change(customer) };
    // Who knows nothing new must not overrule what the back end hears meanwhile.
    const isNews = JSON.stringify(changed) !== JSON.stringify(customer);
    return isNews ? { ...changed, UpdatedOn: now() } : customer;
  });
}

export const storeStartingPoint = (BlikStartingPoint: boolean) =>
  storePayments(() => ({ BlikStartingPoint }));

/** Who began at the card pays with it at once; from the menu, payments are set up and stay off. */
const setUp = ({ BlikStartingPoint }: LocalCustomerRec) => ({
  IsBlikFullSetUp: true,
  IsBlikPaymentOn: !BlikStartingPoint,
});

export const storeSetUp = () => storePayments(setUp);

/** The back end hears of it first: the card asks it for a payment as soon as the phone knows. */
async function settle(settings: Omit<Payments, 'BlikStartingPoint'>): Promise<void> {
  await Customer_SetPaymentsSettings(settings);
  await storePayments(() => settings);
}

/** The bank has agreed. */
export async function storeActivated(): Promise<void> {
  const customer = await presentCustomer();
  if (customer) await settle(setUp(customer));
}

/** Lets the card pay, for somebody whose payments are set up. */
export const switchOnAtTheCard = () => settle({ IsBlikFullSetUp: true, IsBlikPaymentOn: true });

export const storeSwitchedOff = () =>
  storePayments(() => ({ IsBlikFullSetUp: false, IsBlikPaymentOn: false }));
