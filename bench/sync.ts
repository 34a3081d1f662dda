/*
 * Measures the login and the synchronisation that fills the phone's database, with calls to a real
 * back end. The database, the connection, the queue and the phone's country are set up first, in
 * this order. The measurements build on each other: the pictures can be awaited only once the
 * leaflets are stored, and the second synchronisation finds valid what the first has brought.
 */
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';
import { LocalCustomer_Set } from '../src/phoneData/customer/customerActions.ts';
import { LocalLeaflet } from '../src/phoneData/leaflets/LocalLeaflet.ts';
import { tables } from '../src/phoneData/tables.ts';
import { askBackEnd } from '../src/platform/askBackEnd.ts';
import { openSqlDatabase } from '../src/platform/sqlDatabase/openSqlDatabase.ts';
import { connectBackEnd } from '../src/runtime/calls/serverCall.ts';
import { ownerOfData, userOfSession } from '../src/runtime/calls/session.ts';
import { openDatabase } from '../src/runtime/database/database.ts';
import { prepareTables } from '../src/runtime/database/prepareTables.ts';
import { OfflineDataSync_BySyncUnit } from '../src/sync/OfflineDataSync_BySyncUnit.ts';
import { queueIsEmpty, startSyncQueue } from '../src/sync/queue/syncQueue.ts';
import { OfflineDataSycn_InitialOnPullDown, OfflineDataSycn_InitialOnReady } from '../src/sync/sequences.ts';
import { OfflineDataSync_PhoneCountry } from '../src/sync/units/OfflineDataSync_PhoneCountry.ts';
import { longestPause, time } from './measure.ts';

const engine = openSqlDatabase();
await prepareTables(engine, tables);
openDatabase(engine);
connectBackEnd(askBackEnd(''));
startSyncQueue(OfflineDataSync_BySyncUnit);
await OfflineDataSync_PhoneCountry();

/**
 * Signs in at the back end directly, and then lets the app's own login fetch the customer. The
 * owner of the data is taken from the session, so it is set after the login has returned, and
 * before the customer is stored.
 */
async function signIn(): Promise<void> {
  const PhoneNumber = '48500000001';
  await fetch('/back-end/sign-in', { method: 'POST', body: JSON.stringify({ phoneNumber: PhoneNumber }) });
  const { NewCustomer } = await VQM_Login({ PhoneNumber, PinCode: '' });
  ownerOfData.value = userOfSession.peek();
  await LocalCustomer_Set(NewCustomer);
}

/**
 * The sequence may end while units are still in the queue. Waiting for the empty queue brings
 * their work into the measured time.
 */
async function synchronise(): Promise<void> {
  await OfflineDataSycn_InitialOnReady();
  await queueIsEmpty();
}

/**
 * Looks every 20 milliseconds until no leaflet is left that is not ready, so the time may come out
 * that much too long. With no leaflets stored it would end at once, which is why it follows the
 * synchronisation.
 */
async function picturesAreThere(): Promise<void> {
  while ((await LocalLeaflet.rows({ where: { IsReady: false } })).length)
    await new Promise((resolve) => setTimeout(resolve, 20));
}

/** In milliseconds; the bench prints them. */
const results = {
  'login and first synchronisation': await time(() => signIn().then(synchronise)),
  'then all leaflet pictures': await time(picturesAreThere),
  'the same synchronisation while everything is valid': await time(synchronise),
  'everything anew, as after a pull': await time(OfflineDataSycn_InitialOnPullDown),
  'page held up meanwhile, at most': await longestPause(OfflineDataSycn_InitialOnPullDown),
};
Object.assign(globalThis, { results });
