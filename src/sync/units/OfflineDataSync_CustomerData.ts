import { VQM_Common_MCW } from '../../common/VQM_Common_MCW.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { SyncUnit } from '../../model/configuration/SyncUnit.ts';
import { GetLocalCustomer, LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';
import { record } from '../../runtime/values/record.ts';
import { LostAnswer } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/run.ts';
import { CustomerSync, isStoreSelected } from '../CustomerSync.ts';
import { confirmRow, isRowUntold, rowToTell, tellAfter } from '../choices.ts';
import { TriggerOfflineDataSync } from '../queue/syncQueue.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { CustomerDataSyncRec } from '../rows/CustomerDataSyncRec.ts';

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

/** Tells the back end what was chosen on this phone, and takes over its news. */
export const OfflineDataSync_CustomerData = syncUnit({
  async ask() {
    const sent = await GetLocalCustomer();
    const CustomerData = rowToTell(sent ?? LocalCustomerRec());
    const answer = await ServerDataSync_CustomerData({ CustomerData }).catch((failure) => {
      if (failure instanceof LostAnswer && isRowUntold()) background('late choice', () => tellAfter(failure));
      throw failure;
    });
    return { ...answer, sent };
  },
  async write({ ResultCustomerData, SyncStatus, IsSvg, sent }) {
    VQM_Common_MCW.IsSvg.value = IsSvg;
    const isNews = SyncStatus.some((status) => status.IsSync && status.SyncUnit === SyncUnit.Customer);
    if (JSON.stringify(await GetLocalCustomer()) === JSON.stringify(sent)) {
      confirmRow();
      if (isNews) return CustomerSync(ResultCustomerData);
    } else {
      // The shopper has changed the row meanwhile, which the answer would undo.
      TriggerOfflineDataSync(MainSyncUnit.CustomerData);
    }
    return { NeedLogout: false, IsStoreSelected: await isStoreSelected() };
  },
});
