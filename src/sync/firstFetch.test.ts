import { effect } from '@preact/signals-core';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { switchCall } from '../../backend/switches.ts';
import { deliver } from '../../test/deliver.ts';
import { signIn } from '../../test/signIn.ts';
import { startPhone } from '../../test/startPhone.ts';
import { ClearLocalData } from '../shell/leaving/ClearLocalData.ts';
import { type Fetch, firstFetch, offersFetch } from './firstFetch.ts';
import { RefreshSyncValidityTobacco } from './queue/refreshValidity.ts';
import {
  OfflineDataSyncProc_1_CustomerSettings,
  ServerDataSync_1_CustomerSettings,
} from './units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { OfflineDataSyncProc_3_QORM, ServerDataSync_3_QORM } from './units/OfflineDataSyncProc_3_QORM.ts';

const offers = () => firstFetch('SyncValidityQorm');
const carousels = () => firstFetch('SyncValidityCarousel', 'Carousels');

beforeEach(async () => {
  await startPhone();
  await signIn();
});

test('data that the phone never had are awaited until a try fails, then missing until they come', async () => {
  expect(offers()).toBe('awaited');
  switchCall(ServerDataSync_3_QORM, { status: 500 });
  await expect(OfflineDataSyncProc_3_QORM()).rejects.toThrow();
  expect(offers()).toBe('missing');
  switchCall(ServerDataSync_3_QORM);
  await OfflineDataSyncProc_3_QORM();
  expect(offers()).toBeUndefined();

  // From now on there is something to show, also when the next try fails.
  RefreshSyncValidityTobacco();
  switchCall(ServerDataSync_3_QORM, { status: 500 });
  await expect(OfflineDataSyncProc_3_QORM()).rejects.toThrow();
  expect(offers()).toBeUndefined();

  await ClearLocalData();
  await signIn('Emily');
  expect(offers()).toBe('awaited');
});

test('offers that came on an earlier day are fetched again once they are no longer fresh', async () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2027-01-11T12:00:00') });
  onTestFinished(() => void vi.useRealTimers());
  const today = () => {
    let fetch: Fetch;
    // The clock runs only while somebody looks at it.
    effect(() => {
      fetch = offersFetch('Qorm');
    })();
    return fetch;
  };
  await OfflineDataSyncProc_3_QORM();
  RefreshSyncValidityTobacco();
  expect(today()).toBeUndefined();
  vi.setSystemTime(new Date('2027-01-12T08:00:00'));
  expect(today()).toBe('awaited');
  switchCall(ServerDataSync_3_QORM, { status: 500 });
  await expect(OfflineDataSyncProc_3_QORM()).rejects.toThrow();
  expect(today()).toBe('missing');
  switchCall(ServerDataSync_3_QORM);
  await OfflineDataSyncProc_3_QORM();
  expect(today()).toBeUndefined();
});

test.each([
  { Value: true, expected: 'awaited' },
  { Value: false, expected: undefined },
])('the settings say whether carousels are to come: $Value', async ({ Value, expected }) => {
  expect(carousels()).toBe('awaited');
  const FeatureToggleConfig = JSON.stringify({ FeatureToggleValuesList: [{ Key: 'Carousels', Value }] });
  deliver(ServerDataSync_1_CustomerSettings, { FeatureToggleConfig });
  await OfflineDataSyncProc_1_CustomerSettings(false);
  expect(carousels()).toBe(expected);
});
