import { VQM_Login } from '../../src/onboarding/login/VQM_Login.ts';
import { LocalCustomer_Set } from '../../src/phoneData/customer/customerActions.ts';
import { LocalLeaflet } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { tables } from '../../src/phoneData/tables.ts';
import { askBackEnd } from '../../src/platform/askBackEnd.ts';
import { fileStore } from '../../src/platform/files/files.ts';
import { watchNetwork } from '../../src/platform/network.ts';
import { openSqlDatabase } from '../../src/platform/sqlDatabase/openSqlDatabase.ts';
import { connectBackEnd } from '../../src/runtime/calls/serverCall.ts';
import { ownerOfData, userOfSession } from '../../src/runtime/calls/session.ts';
import { openDatabase } from '../../src/runtime/database/database.ts';
import { prepareTables } from '../../src/runtime/database/prepareTables.ts';
import { pictureFile, pictureKinds } from '../../src/sync/leaflets/pictureKinds.ts';
import { queueIsEmpty } from '../../src/sync/queue/syncQueue.ts';
import { OfflineDataSycn_InitialOnReady } from '../../src/sync/sequences.ts';
import { startSynchronisation } from '../../src/sync/startSynchronisation.ts';
import { ChecksMapStoreDateIfLoad } from '../../src/sync/stores/ChecksMapStoreDateIfLoad.ts';

// The app without its screens: the parts of its start that the synchronisation needs.
watchNetwork();
const engine = openSqlDatabase();
await prepareTables(engine, tables);
openDatabase(engine);
connectBackEnd(askBackEnd(''));
startSynchronisation();
await ChecksMapStoreDateIfLoad();

async function signIn(phoneNumber: string): Promise<void> {
  await fetch('/back-end/sign-in', { method: 'POST', body: JSON.stringify({ phoneNumber }) });
  const { NewCustomer } = await VQM_Login({ PhoneNumber: phoneNumber, PinCode: '' });
  ownerOfData.value = userOfSession.peek();
  await LocalCustomer_Set(NewCustomer);
}

async function synchronise(): Promise<void> {
  await OfflineDataSycn_InitialOnReady();
  await queueIsEmpty();
}

/** How many rows each table holds. */
async function rowCounts(): Promise<Record<string, number>> {
  const counts: Record<string, number> = {};
  for (const { physicalName } of tables) {
    const [result] = await engine.run([{ text: `SELECT count(*) FROM "${physicalName}"` }]);
    counts[physicalName] = Number(result?.rows[0]?.[0]);
  }
  return counts;
}

/** How many leaflets are complete, and how many of their pages can be read on the phone. */
async function leaflets() {
  const ready = await LocalLeaflet.rows({ where: { IsReady: true } });
  const files = await fileStore();
  const pages = await LocalLeafletGallery.rows();
  const pictures = await Promise.all(pages.map((page) => files?.read(pictureFile(page, pictureKinds.page))));
  return { ready: ready.length, pages: pictures.filter((picture) => picture?.size).length };
}

const synchronisation = { signIn, synchronise, rowCounts, leaflets };
export type Synchronisation = typeof synchronisation;
Object.assign(globalThis, { synchronisation });
