import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import {
  ClearSynchronizedEvents,
  LocalCustomerEvent,
  LocalCustomerEventRec,
} from '../../phoneData/events/LocalCustomerEvent.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { sql } from '../../runtime/database/sql.ts';
import { boolean, integer, list, text } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';
import { trace } from '../../runtime/work/trace.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { TriggerOfflineDataSync } from '../queue/syncQueue.ts';
import { mostSentRows, syncUnit } from '../queue/syncUnit.ts';

export const CustomerEventSyncRec = record('CustomerEventSyncRec', {
  /** The back end has not stored the events, so they are sent again. */
  IsError: boolean(),
  ErrorMessage: text(),
});

export const ServerDataSync_5_CustomerEvents = serverCall(
  'Zivrana_Sync/ActionServerDataSync_5_CustomerEvents',
  {
    inputs: { CustomerEvents: list(LocalCustomerEventRec) },
    outputs: { CustomerEventResult: CustomerEventSyncRec, SyncValidityCustomerEvents: integer() },
  },
);

const OfflineDataSync_5_CustomerEvents = syncUnit({
  async ask() {
    const orderBy = sql`${LocalCustomerEvent.column.Id}`;
    const CustomerEvents = await LocalCustomerEvent.rows({ orderBy, limit: mostSentRows });
    if (!CustomerEvents.length) return undefined;
    return { ...(await ServerDataSync_5_CustomerEvents({ CustomerEvents })), CustomerEvents };
  },
  async write({ CustomerEventResult, CustomerEvents }) {
    if (CustomerEventResult.IsError) return trace('CustomerEvents', CustomerEventResult.ErrorMessage);
    await ClearSynchronizedEvents(CustomerEvents);
    // The next ones take their turn, so that they hold nothing else up.
    if (CustomerEvents.length === mostSentRows) TriggerOfflineDataSync(MainSyncUnit.CustomerEvents);
  },
});

/** Sends what the shopper did, oldest first. An event is deleted only after the back end has taken it. */
export const OfflineDataSyncProc_5_CustomerEvents = syncProcedure({
  semaphore: Zivrana.IsSemaphoreCustomerEvents,
  run: OfflineDataSync_5_CustomerEvents,
});
