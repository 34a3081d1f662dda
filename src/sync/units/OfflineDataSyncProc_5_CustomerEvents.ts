import { boolean, integer, list, text } from '../../runtime/fields.ts';
import { record } from '../../runtime/record.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalCustomerEventRec } from '../../store/events/LocalCustomerEvent.ts';

export const CustomerEventSyncRec = record('CustomerEventSyncRec', {
  /** The events were not taken, and come again. */
  IsError: boolean(),
  ErrorMessage: text(),
});

export const ServerDataSync_5_CustomerEvents = serverCall(
  'Zivrana_Sync/ActionServerDataSync_5_CustomerEvents',
  {
    version: 'bid5iGCg55fcAutzx5K/Nw',
    inputs: { CustomerEvents: list(LocalCustomerEventRec) },
    outputs: { CustomerEventResult: CustomerEventSyncRec, SyncValidityCustomerEvents: integer() },
  },
);
