import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { changeCustomer } from '../../phoneData/customer/changeCustomer.ts';
import { GetLocalCustomer, type LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { change } from '../../runtime/calls/change.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { addSeconds, now } from '../../runtime/values/dateTime.ts';
import { texts } from '../../runtime/values/texts.ts';
import { showNews } from '../../runtime/work/feedback.ts';
import { turns } from '../../runtime/work/turns.ts';
import { bringNews } from '../../sync/bringNews.ts';
import { chosen } from '../../sync/choices.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { OfflineDataSync_CustomerData } from '../../sync/units/OfflineDataSync_CustomerData.ts';
import { Customer_SetPaymentsSettings } from './blikCalls.ts';

// What the shopper reads who has been told that it failed.
const t = texts({
  'pl-PL': { on: 'Płatności BLIK są jednak włączone.', off: 'Płatności BLIK są jednak wyłączone.' },
  'en-001': { on: 'BLIK payments are on after all.', off: 'BLIK payments are off after all.' },
});

type Payments = Pick<LocalCustomerRec, 'IsBlikFullSetUp' | 'IsBlikPaymentOn'>;

/** Undefined for whoever has signed out meanwhile. The row of somebody who is there may still be on its way. */
async function presentCustomer(): Promise<LocalCustomerRec | undefined> {
  if (isSignedIn() && !(await GetLocalCustomer())) await bringNews();
  return GetLocalCustomer();
}

/**
 * The time tells the back end that the phone knows better when the two next compare their data. It is later than all
 * that the phone has heard, also when the phone's clock is behind.
 */
async function storePayments(payments: (customer: LocalCustomerRec) => Payments): Promise<void> {
  if (!(await presentCustomer())) return;
  await changeCustomer((customer) => {
    const last = customer.UpdatedOn;
    return chosen({ ...payments(customer), UpdatedOn: now() > last ? now() : addSeconds(last, 1) });
  });
}

/** What depends on the starting point waits until it is stored: on a new phone, the row may come only now. */
const inTurn = turns();

/** No news for the back end: whoever only looks at the set-up must not overrule what it has heard meanwhile. */
export const storeStartingPoint = (BlikStartingPoint: boolean) =>
  inTurn(async () => {
    if (await presentCustomer()) await changeCustomer(() => ({ BlikStartingPoint }));
  });

/** Who began at the card pays with it at once; from the menu, payments are set up and stay off. */
const setUp = ({ BlikStartingPoint }: LocalCustomerRec): Payments => ({
  IsBlikFullSetUp: true,
  IsBlikPaymentOn: !BlikStartingPoint,
});

/** The back end hears of it next. Where that fails, the card sees to it as soon as it is to pay. */
export async function storeSetUp(): Promise<void> {
  await inTurn(() => storePayments(setUp));
  TriggerOfflineDataSync(MainSyncUnit.CustomerData);
}

/** The back end tells with the customer's data. */
async function areHeld({ IsBlikFullSetUp, IsBlikPaymentOn }: Payments): Promise<boolean> {
  await OfflineDataSync_CustomerData();
  const held = await GetLocalCustomer();
  return held?.IsBlikFullSetUp === IsBlikFullSetUp && held.IsBlikPaymentOn === IsBlikPaymentOn;
}

/** The back end hears of it first: the card asks it for a payment as soon as the phone knows. */
async function settle(
  payments: Payments,
  make: () => Promise<unknown> = () => Customer_SetPaymentsSettings(payments),
): Promise<void> {
  await change({
    make,
    find: () => areHeld(payments),
    fetch: () => TriggerOfflineDataSync('CustomerData'),
    tellLate: () => showNews(payments.IsBlikPaymentOn ? t.on : t.off),
  });
  await storePayments(() => payments);
}

/** The bank has agreed. */
export async function storeActivated(): Promise<void> {
  const customer = await inTurn(presentCustomer);
  if (customer) await settle(setUp(customer));
}

/** Lets the card pay, for somebody whose payments are set up. */
export const switchOnAtTheCard = () => settle({ IsBlikFullSetUp: true, IsBlikPaymentOn: true });

/** Payments end at the service that handles them, which tells the back end. */
export const switchOff = (end: () => Promise<void>) =>
  settle({ IsBlikFullSetUp: false, IsBlikPaymentOn: false }, end);
