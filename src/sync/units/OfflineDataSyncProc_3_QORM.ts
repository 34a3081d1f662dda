import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { LocalQorm, LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { dateTime, integer, list } from '../../runtime/values/fields.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { LeafletSynchronization } from '../leaflets/LeafletSynchronization.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { everything, syncUnit } from '../queue/syncUnit.ts';

export const ServerDataSync_3_QORM = serverCall('Zivrana_Sync/ActionServerDataSync_3_QORM', {
  inputs: { QormCacheRefresh: dateTime() },
  outputs: { Qorm: list(LocalQormRec), SyncValidityQorm: integer() },
});

const OfflineDataSync_3_QORM = syncUnit({
  timedAs: MainSyncUnit.QORM,
  validity: 'SyncValidityQorm',
  isInLanguage: true,
  table: LocalQorm,
  ask: () => ServerDataSync_3_QORM({ QormCacheRefresh: everything }),
  write: ({ Qorm }) => LocalQorm.replaceAll(Qorm),
});

/** The offers that may interest the customer, and the leaflets, which have no unit of their own in the queue. */
export const OfflineDataSyncProc_3_QORM = syncProcedure({
  semaphore: Zivrana.IsSemaphoreQORM,
  inProgress: Zivrana.IsSynchronizeQORM,
  async run() {
    const leaflets = tolerate('leaflets', LeafletSynchronization);
    // Screens show it as running until the leaflets have come too, also after a failure.
    await OfflineDataSync_3_QORM().finally(() => leaflets);
  },
});
