import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { SyncUnit } from '../../model/configuration/SyncUnit.ts';
import { SetLastSync } from '../../phoneData/content/LocalLastSync.ts';
import { LocalJ4y, LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, dateTime, integer, list } from '../../runtime/values/fields.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { everything, syncUnit } from '../queue/syncUnit.ts';
import { openNewGames } from '../rows/openNewGames.ts';

export const ServerDataSync_2_J4y = serverCall('Zivrana_Sync/ActionServerDataSync_2_J4y', {
  inputs: { J4yCacheRefresh: dateTime() },
  outputs: { J4y: list(LocalJ4yRec), IsProduction: boolean(), SyncValidityJ4y: integer() },
});

/** The back end ranks the offers. */
const inOrder = (J4y: readonly LocalJ4yRec[]) => J4y.map((offer, Order) => ({ ...offer, Order }));

/** An empty answer leaves the stored offers: they end by their dates. */
export async function SaveJ4y(J4u: readonly LocalJ4yRec[]): Promise<void> {
  if (!J4u.length) return;
  await LocalJ4y.replaceAll(inOrder(J4u));
  openNewGames(J4u);
  await SetLastSync(SyncUnit.J4U);
}

const OfflineDataSync_2_J4y = syncUnit({
  timedAs: MainSyncUnit.J4Y,
  validity: 'SyncValidityJ4y',
  isInLanguage: true,
  table: LocalJ4y,
  ask: () => ServerDataSync_2_J4y({ J4yCacheRefresh: everything }),
  write: ({ J4y }) => SaveJ4y(J4y),
});

/** The customer's personal offers. */
export const OfflineDataSyncProc_2_J4y = syncProcedure({
  semaphore: Zivrana.IsSemaphoreJ4Y,
  inProgress: Zivrana.IsSynchronizeJ4Y,
  run: OfflineDataSync_2_J4y,
});
