import { setTimeout as sleep } from 'node:timers/promises';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type Customer, customers, storeIn } from '../../backend/customers/customers.ts';
import { type Switch, switchCall } from '../../backend/switches.ts';
import { signIn } from '../../test/signIn.ts';
import { startPhone } from '../../test/startPhone.ts';
import { Customer_SetPaymentsSettings } from '../card/blik/blikCalls.ts';
import { switchOnAtTheCard } from '../card/blik/customerPayments.ts';
import { LocalCustomer_Set } from '../phoneData/customer/customerActions.ts';
import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { keepChoice } from './choices.ts';
import { OfflineDataSync_BySyncUnit } from './OfflineDataSync_BySyncUnit.ts';
import { startSyncQueue, synchronized, TriggerOfflineDataSync } from './queue/syncQueue.ts';
import { ServerDataSync_CustomerData } from './units/OfflineDataSync_CustomerData.ts';
import { ServerDataSync_1_CustomerSettings } from './units/OfflineDataSyncProc_1_CustomerSettings.ts';

/** Whoever changes how choices are told should let it run some hundred times. */
const rounds = Number(process.env.ROUNDS ?? 15);

/** Falls alike at each run. */
function diceOf(seed: number) {
  let state = seed;
  return <T>(faces: readonly T[]): T => {
    state = (state * 48_271) % 2_147_483_647;
    return faces[state % faces.length] as T;
  };
}

async function pass(seconds: number): Promise<void> {
  for (let half = 0; half < seconds * 2; half++) {
    await vi.advanceTimersByTimeAsync(500);
    // The cipher takes no time by the faked clock.
    await sleep(1);
  }
}

const calls = [ServerDataSync_CustomerData, ServerDataSync_1_CustomerSettings, Customer_SetPaymentsSettings];
const faults: Switch[] = [{}, {}, {}, { status: 500 }, { status: 504 }, { isLost: true }];

async function chooseAtRandom(round: number) {
  const pick = diceOf(round);
  const chosen = { StoreId: storeIn('Sopot'), Locale: 'en-001' as 'en-001' | 'pl-PL' };
  const choose = (columns: Partial<typeof chosen>) => {
    Object.assign(chosen, columns);
    return keepChoice(columns);
  };
  const choices = [
    () => choose({ StoreId: storeIn(pick(['Gdynia', 'Sopot', 'Żory'])) }),
    () => choose({ Locale: pick(['pl-PL', 'en-001']) }),
    // Changes the row at the back end, too.
    () => switchOnAtTheCard().catch(() => {}),
  ];
  await choose({ StoreId: chosen.StoreId });
  await choose({ Locale: chosen.Locale });
  for (let step = 0; step < 8; step++) {
    for (const call of calls) {
      const wait = pick([0, 500, 3000, 12_000]);
      switchCall(call, { ...pick(faults), until: new Promise((resolve) => setTimeout(resolve, wait)) });
    }
    void pick(choices)();
    TriggerOfflineDataSync('CustomerData');
    await pass(pick([0, 0.5, 1, 4]));
  }
  for (const call of calls) switchCall(call);
  return chosen;
}

test('what was chosen last holds, in whichever order calls are slow, lost or refused', async () => {
  for (const name of ['debug', 'error'] as const) vi.spyOn(console, name).mockImplementation(() => {});
  vi.useFakeTimers({ toFake: ['Date', 'setTimeout', 'clearTimeout'] });
  onTestFinished(() => void vi.useRealTimers());
  startSyncQueue(OfflineDataSync_BySyncUnit);
  for (let round = 1; round <= rounds; round++) {
    await startPhone();
    await LocalCustomer_Set(await signIn());
    await synchronized('CustomerData');
    const chosen = await chooseAtRandom(round);
    await pass(60);
    await synchronized('CustomerData');
    const { storeId, locale } = customers.value.find(({ firstName }) => firstName === 'Anna') as Customer;
    expect({ StoreId: storeId, Locale: locale }, `at the back end, round ${round}`).toEqual(chosen);
    expect(await GetLocalCustomer(), `on the phone, round ${round}`).toMatchObject(chosen);
  }
}, 600_000);
