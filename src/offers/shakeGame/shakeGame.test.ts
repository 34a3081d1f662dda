import { beforeEach, expect, test, vi } from 'vitest';
import { switchCall } from '../../../backend/switches.ts';
import { deliver } from '../../../test/deliver.ts';
import { signIn } from '../../../test/signIn.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { LocalJ4y, ShakedOffer1 } from '../../phoneData/offers/LocalJ4y.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { OfflineDataSync_BySyncUnit } from '../../sync/OfflineDataSync_BySyncUnit.ts';
import { startSyncQueue } from '../../sync/queue/syncQueue.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { ServerDataSync_2_J4y } from '../../sync/units/OfflineDataSyncProc_2_J4y.ts';
import { ActivateKipplets_New } from './ActivateKipplets_New.ts';
import { DisableShakeWidget, isPlayed } from './DisableShakeWidget.ts';
import { revealOffer } from './revealOffer.ts';

beforeEach(async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-11T10:00:00') });
  await startPhone();
  await signIn();
  startSyncQueue(OfflineDataSync_BySyncUnit);
  await OfflineDataSync_BySyncUnit('J4Y');
  return () => vi.useRealTimers();
});

test('each game gives the offer that hides behind it', async () => {
  const offers = await LocalJ4y.rows({ where: { IsKipplets: true } });
  const [first, second] = offers.sort((one, other) => one.S2TimerSeconds - other.S2TimerSeconds);
  expect(await revealOffer(false)).toEqual({ won: first?.OfferIdExt });
  expect(await revealOffer(true)).toEqual({ won: second?.OfferIdExt });
  expect([isPlayed(false), isPlayed(true)]).toEqual([true, true]);
});

test('an offer is won even if the answer is lost; if the phone cannot look for it either, the next try ends the game', async () => {
  const [won] = await LocalJ4y.rows({ where: { IsKipplets: true, S2TimerSeconds: 0 } });
  switchCall(ActivateKipplets_New, { isLost: true });
  expect(await revealOffer(false)).toEqual({ won: won?.OfferIdExt });
  switchCall(ServerDataSync_2_J4y, { status: 500 });
  await expect(revealOffer(true)).rejects.toThrow(CommunicationException);
  for (const call of [ServerDataSync_2_J4y, ActivateKipplets_New]) switchCall(call);
  expect(await revealOffer(true)).toEqual({ refusal: 'none left' });
  expect([isPlayed(false), isPlayed(true)]).toEqual([true, true]);
});

test('an offer that the phone does not know yet is fetched', async () => {
  const [offer] = await LocalJ4y.rows({ where: { IsKipplets: true }, limit: 1 });
  await LocalJ4y.delete(offer?.Id ?? 0);
  deliver(ActivateKipplets_New, { Result: true, OfferIdExt: offer?.OfferIdExt });
  await revealOffer(false);
  await vi.waitFor(async () => expect(await ShakedOffer1(offer?.OfferIdExt ?? '')).toHaveLength(1));
});

test.each([
  { answer: { Result: true, NoOffersToReveal: true, OfferIdExt: 'X' }, refusal: 'none left' },
  { answer: { Result: true }, refusal: 'not now' },
  { answer: { OfferIdExt: 'X' }, refusal: 'not now' },
  { answer: { IsHouseholdMember: true }, refusal: 'for the host' },
])('$answer is no win', async ({ answer, refusal }) => {
  deliver(ActivateKipplets_New, answer);
  expect(await revealOffer(false)).toEqual({ refusal });
});

test('a played game comes back with the next cycle of offers, and not before', async () => {
  DisableShakeWidget(false);
  const refresh = () => {
    resetValidity('SyncValidityJ4y');
    return OfflineDataSync_BySyncUnit('J4Y');
  };
  await refresh();
  expect([isPlayed(false), isPlayed(true)]).toEqual([true, false]);
  vi.setSystemTime(new Date('2027-01-18T10:00:00'));
  await refresh();
  expect(isPlayed(false)).toBe(false);
});
