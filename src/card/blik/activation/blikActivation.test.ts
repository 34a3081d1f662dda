import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clearJournal, journal } from '../../../../backend/journal.ts';
import { holdCall, type Switch, switchCall } from '../../../../backend/switches.ts';
import { signIn } from '../../../../test/signIn.ts';
import { startPhone } from '../../../../test/startPhone.ts';
import { LocalCustomer_Set } from '../../../phoneData/customer/customerActions.ts';
import { GetLocalCustomer } from '../../../phoneData/customer/LocalCustomer.ts';
import { Zivrana } from '../../../phoneData/Zivrana.ts';
import { readAddress } from '../../../runtime/navigation/screen.ts';
import type { Way } from '../../../runtime/work/Way.ts';
import {
  CheckBlikActivationReady,
  Customer_SetPaymentsSettings,
  ManualyCancelBlikStatus,
  StartBlikActivationProcessing,
} from '../blikCalls.ts';
import { cancelActivation, StartBlikActivation, watchActivation } from './blikActivation.ts';
import { toOutcome } from './toOutcome.ts';

const isUnderWay = () => Zivrana.IsStartBlikActivation.value;
/** Moves the clock, and lets the answers come in. */
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

/** Takes a way, and returns the name of the screen that it leads to. */
function follow(way: Way): string | undefined {
  const { address } = way.aim as { address?: string };
  return address ? readAddress(address)?.screen.name : follow(way.take() as Way);
}

/** Stands for the screen that sends a code, or only waits, and returns where the bank's decision leads. */
function openScreen(code = '') {
  const left = new AbortController();
  if (code) StartBlikActivation(code);
  const watched = watchActivation(left.signal);
  return { leave: () => left.abort(), end: async () => watched.then(() => follow(toOutcome())) };
}

beforeEach(async () => {
  await startPhone();
  await LocalCustomer_Set(await signIn());
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

test.each([
  ['123453', 'Blik51CodeFailed'],
  ['123454', 'Blik51CodeFailedAppIsNoInBank'],
  ['123455', 'Blik51ServerUnavailable'],
  ['123456', 'Blik51CodeExpire_FREEZ_FOR_NOW'],
])('the code %s ends on %s, and payments stay off', async (code, screen) => {
  const { end } = openScreen(code);
  await wait(5000);
  // Until the shopper has seen the outcome, the card leads to it.
  expect(isUnderWay()).toBe(true);
  expect(await end()).toBe(screen);
  expect(isUnderWay()).toBe(false);
  expect(await GetLocalCustomer()).toMatchObject({ IsBlikFullSetUp: false, IsBlikPaymentOn: false });
});

test.each([true, false])(
  'when the bank agrees, the card pays unless the menu was the start (%s)',
  async (BlikStartingPoint) => {
    await LocalCustomer_Set({ ...(await GetLocalCustomer()), BlikStartingPoint });
    const { end } = openScreen('123450');
    await wait(5000);
    expect(await end()).toBe('Blik52CodeValid');
    expect(await GetLocalCustomer()).toMatchObject({
      IsBlikFullSetUp: true,
      IsBlikPaymentOn: !BlikStartingPoint,
    });
  },
);

test.each([0, 7])('the state %s is no success', async (PaymentActivationStatusId) => {
  switchCall(CheckBlikActivationReady, { answer: { user: 1001, outputs: { PaymentActivationStatusId } } });
  const ended = vi.fn();
  void openScreen('123450').end().then(ended);
  await wait(12_000);
  expect(ended.mock.calls).toEqual(PaymentActivationStatusId ? [['Blik51CodeFailed']] : []);
  expect((await GetLocalCustomer())?.IsBlikFullSetUp).toBe(false);
});

interface Order {
  order: string;
  /** How the back end answers the code. */
  setting?: Switch;
  /** Lets the answer come, and answers the screen on which the shopper is then. */
  happens(screen: ReturnType<typeof openScreen>, answer: () => void): Promise<typeof screen>;
}

test.each<Order>([
  {
    order: 'another screen waits before the code is sent',
    happens: async (screen, answer) => {
      screen.leave();
      const next = openScreen();
      await wait(9000);
      answer();
      return next;
    },
  },
  {
    order: 'the answer to the code is lost',
    setting: { isLost: true },
    happens: async (screen, answer) => {
      answer();
      return screen;
    },
  },
  {
    order: 'the answer to the code is late',
    happens: async (screen, answer) => {
      await wait(12_000);
      answer();
      return screen;
    },
  },
  {
    order: 'it cannot be cancelled',
    happens: async (screen, answer) => {
      switchCall(ManualyCancelBlikStatus, { status: 500 });
      answer();
      await expect(cancelActivation()).rejects.toThrow();
      return screen;
    },
  },
  {
    order: 'it is cancelled while payments are being switched on',
    happens: async (screen, answer) => {
      const store = holdCall(Customer_SetPaymentsSettings);
      answer();
      await wait(5000);
      const cancelled = cancelActivation();
      store();
      await cancelled;
      expect(journal(ManualyCancelBlikStatus)).toEqual([]);
      return screen;
    },
  },
])('after a refused code, the next one switches payments on although $order', async (one) => {
  const refused = openScreen('123453');
  await wait(5000);
  expect(await refused.end()).toBe('Blik51CodeFailed');
  const answer = holdCall(StartBlikActivationProcessing, one.setting);
  const screen = await one.happens(openScreen('123450'), answer);
  await wait(5000);
  expect(await screen.end()).toBe('Blik52CodeValid');
  expect((await GetLocalCustomer())?.IsBlikPaymentOn).toBe(true);
});

test('a code that is cancelled while it is being sent is cancelled after it has arrived', async () => {
  clearJournal();
  const answer = holdCall(StartBlikActivationProcessing);
  const { end } = openScreen('123450');
  const cancelled = cancelActivation();
  await wait(1000);
  answer();
  await cancelled;
  expect(journal().map(({ path }) => path)).toEqual([
    StartBlikActivationProcessing.path,
    ManualyCancelBlikStatus.path,
  ]);
  await wait(60_000);
  expect(await end()).toBe('Blik51CodeCancel');
  expect(journal(CheckBlikActivationReady)).toEqual([]);
});

test.each([{ refusal: '6 cyfr' }, { status: 500 }])(
  'a code that was not taken (%o) leaves nothing to wait for, and every screen hears it',
  async (setting) => {
    switchCall(StartBlikActivationProcessing, setting);
    const screens = [openScreen('123450'), openScreen()];
    for (const { end } of screens) await expect(end()).rejects.toThrow(setting.refusal);
    await wait(60_000);
    expect(isUnderWay()).toBe(false);
    expect(journal(CheckBlikActivationReady)).toEqual([]);
  },
);

test('it stops asking after three failures, and the card asks again later', async () => {
  switchCall(CheckBlikActivationReady, { status: 500 });
  const { end } = openScreen('123450');
  await wait(60_000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(3);
  expect(await end()).toBe('Blik51ServerUnavailable');
  switchCall(CheckBlikActivationReady);
  expect(await openScreen().end()).toBe('Blik52CodeValid');
});
