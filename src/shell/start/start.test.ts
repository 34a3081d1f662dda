/*
 * Tests the start of the app against a simulated phone and back end: the first questions, the
 * activity log and the import of packaged stores. The tests call the real actions and then read
 * the phone's tables, so they check what was stored and not which functions ran.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { journal } from '../../../backend/journal.ts';
import { switchCall } from '../../../backend/switches.ts';
import { startPhone } from '../../../test/startPhone.ts';
import { MobileSyncStoreStructRec } from '../../model/stores/MobileSyncStoreStructRec.ts';
import { LocalCustomerActivity } from '../../phoneData/activity/LocalCustomerActivity.ts';
import { LocalMapsStore2 } from '../../phoneData/content/LocalMapsStore2.ts';
import { LocalPhoneCountry } from '../../phoneData/content/LocalPhoneCountry.ts';
import { announce } from '../../runtime/work/lifeCycle.ts';
import { ImportStores } from '../../sync/stores/ImportStores.ts';
import { ImportStoresFromFile } from '../../sync/stores/ImportStoresFromFile.ts';
import { CheckTechnicalBreak } from '../resume/CheckTechnicalBreak.ts';
import { InitialApplicationAction } from './InitialApplicationAction.ts';
import { OnApplicationReady } from './OnApplicationReady.ts';

beforeEach(() => startPhone());
// Takes the stubbed fetch of the last test away again. The void drops the returned value, so the
// hook hands nothing to the test runner.
afterEach(() => void vi.unstubAllGlobals());

test('the phone countries come, also when the question about a technical break fails', async () => {
  switchCall(CheckTechnicalBreak, { status: 500 });
  await InitialApplicationAction();
  // One entry proves that the question was really asked, so the countries below came in spite of
  // its failure and not because it was skipped.
  expect(journal(CheckTechnicalBreak)).toHaveLength(1);
  expect((await LocalPhoneCountry.rows()).length).toBeGreaterThan(10);
});

test('a download of new content is entered once in the activity log', async () => {
  OnApplicationReady();
  for (let Completed = 1; Completed < 100; Completed++)
    announce('upgradeProgress', { Completed, Total: 100 });
  // The 99 announcements leave one entry, and the start of the app leaves the other.
  // OnApplicationReady does not wait for its entries to be stored, hence the repeated look.
  await vi.waitFor(async () => expect(await LocalCustomerActivity.rows()).toHaveLength(2));
});

test('the packaged stores give way to newer ones that come while they are read', async () => {
  const store = (Street: string) => MobileSyncStoreStructRec({ StoreId: 4, Street, IsActive: true });
  // The newer store arrives inside the fetch, after the packaged import has begun and before it
  // has its data. Both have StoreId 4, so they compete for the same place.
  vi.stubGlobal('fetch', async () => {
    await ImportStores([store('new')]);
    return Response.json([store('packaged')]);
  });
  await ImportStoresFromFile();
  expect(await LocalMapsStore2.rows()).toMatchObject([{ Street: 'new' }]);
});
