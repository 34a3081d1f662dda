/*
 * Tests how an activation is started, polled, given up, cancelled and taken up again, on a fake
 * clock. A test builds a model with `watch`, lets time pass with `wait`, and then checks the
 * screens that were opened, the calls in the journal or the stored customer. The ways are
 * collected in `outcomes`, which all tests share and which is emptied before each.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../../backend/journal.ts';
import { holdCall, switchCall } from '../../../../backend/switches.ts';
import { signIn } from '../../../../test/signIn.ts';
import { startPhone } from '../../../../test/startPhone.ts';
import { readAddress } from '../../../runtime/navigation/screen.ts';
import type { Way } from '../../../runtime/work/Way.ts';
import { LocalCustomer_Set } from '../../../store/customer/customerActions.ts';
import { GetLocalCustomer } from '../../../store/customer/LocalCustomer.ts';
import { Zivrana } from '../../../store/Zivrana.ts';
import {
  CheckBlikActivationReady,
  Customer_SetPaymentsSettings,
  ManualyCancelBlikStatus,
  StartBlikActivationProcessing,
} from '../blikCalls.ts';
import { Activation } from './Activation.ts';
import { toOutcome } from './toOutcome.ts';

const outcomes: Way[] = [];
/**
 * Gives the screen names of the collected ways, in order. The cast relies on each outcome aiming
 * at an address.
 */
const opened = () =>
  outcomes.map(({ aim }) => readAddress((aim as { address: string }).address)?.screen.name);
const watch = (ValidationCode: string) =>
  new Activation({
    ValidationCode,
    at: '',
    // Keeps the way for `opened` and returns nothing, so the model has no way to hand on and
    // nothing is navigated.
    ended: (answer) => {
      outcomes.push(toOutcome(answer));
      return undefined;
    },
  });
const isStarted = () => Zivrana.IsStartBlikActivation.value;
/** Moves the clock, and lets the answers come in. */
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

// The clock is faked last, so that starting the phone and signing in still run on real timers.
beforeEach(async () => {
  await startPhone();
  await LocalCustomer_Set(await signIn());
  outcomes.length = 0;
  vi.useFakeTimers();
});
afterEach(() => void vi.useRealTimers());

test.each([
  ['123453', 'Blik51CodeFailed'],
  ['123454', 'Blik51CodeFailedAppIsNoInBank'],
  ['123455', 'Blik51ServerUnavailable'],
  ['123456', 'Blik51CodeExpire_FREEZ_FOR_NOW'],
])('the code %s ends on %s, and payments stay off', async (code, screen) => {
  await watch(code).OnReady();
  expect(isStarted()).toBe(true);
  // As long as the pause between polls. With a code, `OnReady` only sends it and sets the timer,
  // so the first question goes out now.
  await wait(5000);
  await vi.waitFor(() => expect(opened()).toEqual([screen]));
  expect(isStarted()).toBe(false);
  expect(await GetLocalCustomer()).toMatchObject({ IsBlikFullSetUp: false, IsBlikPaymentOn: false });
});

test.each([true, false])(
  'when the bank agrees, the card pays unless the menu was the start (%s)',
  async (BlikStartingPoint) => {
    // With `true` the set-up ends with payments still off; with `false`, started from the card,
    // they are switched on as well.
    await LocalCustomer_Set({ ...(await GetLocalCustomer()), BlikStartingPoint });
    await watch('123450').OnReady();
    await wait(5000);
    await vi.waitFor(() => expect(opened()).toEqual(['Blik52CodeValid']));
    expect(await GetLocalCustomer()).toMatchObject({
      IsBlikFullSetUp: true,
      IsBlikPaymentOn: !BlikStartingPoint,
    });
  },
);

// `isPending` takes 0 as undecided, so the polls at 5 and 10 seconds both lead to another and no
// screen opens. With 7, the first poll already ends in failure.
test.each([0, 7])('the state %s is no success', async (PaymentActivationStatusId) => {
  switchCall(CheckBlikActivationReady, { answer: { user: 1001, outputs: { PaymentActivationStatusId } } });
  await watch('123450').OnReady();
  await wait(12_000);
  expect(opened()).toEqual(PaymentActivationStatusId ? ['Blik51CodeFailed'] : []);
  expect((await GetLocalCustomer())?.IsBlikFullSetUp).toBe(false);
});

test('an app that ended while the bank was asked waits on, and sends no code again', async () => {
  const first = watch('123450');
  await first.OnReady();
  // Stops the timer but leaves `IsStartBlikActivation` set, and the second model goes by that
  // flag.
  first.OnDestroy();
  await wait(60_000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(0);
  // Without a code, `OnReady` asks the bank at once instead of after 5 seconds, so the outcome is
  // there without a wait.
  await watch('').OnReady();
  expect(opened()).toEqual(['Blik52CodeValid']);
  expect(journal(StartBlikActivationProcessing)).toHaveLength(1);
});

test('a refused code leaves nothing to wait for', async () => {
  // The back end refuses this code. `StartBlikActivation` then takes back both flags and throws
  // before it reaches `pollLater`, so no timer is left behind.
  const activation = watch('abcdef');
  await expect(activation.OnReady()).rejects.toThrow('6 cyfr');
  expect([isStarted(), activation.IsRunning.value]).toEqual([false, false]);
  await wait(60_000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(0);
});

test('after three questions in vain it stops asking, and the card asks again later', async () => {
  switchCall(CheckBlikActivationReady, { status: 500 });
  await watch('123450').OnReady();
  // Polls go out at 5, 10 and 15 seconds. The third in vain reaches `pollsInVain`, and `ended` is
  // called without an answer while the flag stays set.
  await wait(60_000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(3);
  expect(opened()).toEqual(['Blik51ServerUnavailable']);
  expect(isStarted()).toBe(true);
});

test('whoever signs in next does not wait for the activation of the one before', async () => {
  const activation = watch('123451');
  await activation.OnReady();
  // After a 401 `hasLeft` holds, so the flag stays down. With the 500 of the next test it is
  // raised again.
  switchCall(ManualyCancelBlikStatus, { status: 401 });
  await expect(activation.Cancel()).rejects.toThrow();
  expect(isStarted()).toBe(false);
});

test('cancelling ends the questions; when it fails, they go on', async () => {
  const activation = watch('123451');
  await activation.OnReady();
  switchCall(ManualyCancelBlikStatus, { status: 500 });
  await expect(activation.Cancel()).rejects.toThrow();
  expect(isStarted()).toBe(true);
  // The failed cancellation has set a new timer, so exactly one poll follows within these 5
  // seconds.
  await wait(5000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(1);

  switchCall(ManualyCancelBlikStatus, {});
  await activation.Cancel();
  await wait(60_000);
  expect(journal(CheckBlikActivationReady)).toHaveLength(1);
  expect([isStarted(), opened()]).toEqual([false, []]);
});

test('cancelling comes too late while payments are being switched on', async () => {
  const activation = watch('123450');
  await activation.OnReady();
  // Holds back the answer that switches payments on, so that `Cancel` arrives while the poll is
  // still waiting for it.
  const answer = holdCall(Customer_SetPaymentsSettings);
  await wait(5000);
  const cancelled = activation.Cancel();
  answer();
  await cancelled;
  // The poll returns nothing once cancelling has begun. `Cancel` waits for its answer, finds the
  // flag down and calls `ended` itself, so the screen opens just once.
  expect(opened()).toEqual(['Blik52CodeValid']);
  expect(journal(ManualyCancelBlikStatus)).toHaveLength(0);
  expect((await GetLocalCustomer())?.IsBlikPaymentOn).toBe(true);
});
