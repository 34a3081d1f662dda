import type { SyncUnit } from '../../model/SyncUnit.ts';
import { boolean, list, text } from '../../runtime/fields.ts';
import { record } from '../../runtime/record.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { CustomerDataSyncRec } from '../CustomerDataSyncRec.ts';

/** Whether the back end has news of one kind of data. */
export const SyncUnitIdentifierBooleanRecord = record('SyncUnitIdentifierBooleanRecord', {
  SyncUnit: text<SyncUnit | ''>(),
  IsSync: boolean(),
});

export const ServerDataSync_CustomerData = serverCall('Zivrana_Sync/ActionServerDataSync_CustomerData', {
  version: 'og9A1xviC8XhnQqvyIoVAA',
  /** The row as the phone stores it, with the card number enciphered: the session tells whose it is. */
  inputs: { CustomerData: LocalCustomerRec },
  outputs: {
    /** Taken only when the status names `Customer`. */
    ResultCustomerData: CustomerDataSyncRec,
    SyncStatus: list(SyncUnitIdentifierBooleanRecord),
    IsSvg: boolean(),
  },
});
