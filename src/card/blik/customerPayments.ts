import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { changeCustomer } from '../../phoneData/customer/changeCustomer.ts';
import { GetLocalCustomer, type LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { change } from '../../runtime/calls/change.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { texts } from '../../runtime/values/texts.ts';
import { showNews } from '../../runtime/work/feedback.ts';
import { turns } from '../../runtime/work/turns.ts';
import { bringNews } from '../../sync/bringNews.ts';
import { keepChoice, keepTold } from '../../sync/choices.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { customerAtBackEnd } from '../../sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { Customer_SetPaymentsSettings } from './blikCalls.ts';

// For a shopper who was told that the change had failed, when it turns out to have been made.
const t = texts({
  'pl-PL': { on: 'Płatności BLIK są jednak włączone.', off: 'Płatności BLIK są jednak wyłączone.' },
  'en-001': { on: 'BLIK payments are on after all.', off: 'BLIK payments are off after all.' },
});

type Payments = Pick<LocalCustomerRec, 'IsBlikFullSetUp' | 'IsBlikPaymentOn'>;

/** Undefined when the customer has signed out meanwhile. On a new phone, it waits for the customer's row. */
async function presentCustomer(): Promise<LocalCustomerRec | undefined> {
  if (isSignedIn() && !(await GetLocalCustomer())) await bringNews();
  return GetLocalCustomer();
}

/** `setUp` reads the starting point, so it waits until that is stored. */
const inTurn = turns();

/** Leaves `UpdatedOn` as it is: opening the set-up must not overrule what the back end has learnt meanwhile. */
export const storeStartingPoint = (BlikStartingPoint: boolean) =>
  inTurn(async () => {
    if (await presentCustomer()) await changeCustomer(() => ({ BlikStartingPoint }));
  });

/** When the set-up began at the card, payments are on at once; from the menu, they are set up and stay off. */
const setUp = ({ BlikStartingPoint }: LocalCustomerRec): Payments => ({
  IsBlikFullSetUp: true,
  IsBlikPaymentOn: !BlikStartingPoint,
});

/** Tells the back end next. If that fails, the card does it when it asks for a payment. */
export async function storeSetUp(): Promise<void> {
  await inTurn(async () => {
    const customer = await presentCustomer();
    if (customer) await keepChoice(setUp(customer));
  });
  TriggerOfflineDataSync(MainSyncUnit.CustomerData);
}

/** Whether the back end has stored these payments. */
async function areHeld({ IsBlikFullSetUp, IsBlikPaymentOn }: Payments): Promise<boolean> {
  const held = await customerAtBackEnd();
  return held.IsBlikFullSetUp === IsBlikFullSetUp && held.IsBlikPaymentOn === IsBlikPaymentOn;
}

/** Tells the back end first, because the card asks it for a payment as soon as the phone has stored the change. */
async function settle(
  payments: Payments,
  make: () => Promise<unknown> = () => Customer_SetPaymentsSettings(payments),
): Promise<void> {
  const store = async () => {
    if (await presentCustomer()) await keepTold(payments);
  };
  await change({
    setting: 'payments',
    // The bank may have ended payments meanwhile, which a repeated "on" would claim to be there.
    isOnce: payments.IsBlikFullSetUp,
    make: () => make().then(store),
    async find() {
      const isHeld = await areHeld(payments);
      if (isHeld) await store();
      return isHeld;
    },
    fetch: () => TriggerOfflineDataSync('CustomerData'),
    wish: JSON.stringify(payments),
    tellLate: () => showNews(payments.IsBlikPaymentOn ? t.on : t.off),
  });
}

/** The bank has agreed. */
export async function storeActivated(): Promise<void> {
  const customer = await inTurn(presentCustomer);
  if (customer) await settle(setUp(customer));
}

/** Lets the card pay, when payments are set up but off. */
export const switchOnAtTheCard = () => settle({ IsBlikFullSetUp: true, IsBlikPaymentOn: true });

/** `end` ends payments at the service that handles them, which tells the back end. */
export const switchOff = (end: () => Promise<void>) =>
  settle({ IsBlikFullSetUp: false, IsBlikPaymentOn: false }, end);
