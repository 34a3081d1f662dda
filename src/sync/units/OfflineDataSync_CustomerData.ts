import { VQM_Common_MCW } from '../../common/VQM_Common_MCW.ts';
import { MainSyncUnit } from '../../model/MainSyncUnit.ts';
import { SyncUnit } from '../../model/SyncUnit.ts';
import { Zivrana } from '../../model/Zivrana.ts';
import { boolean, list, text } from '../../runtime/fields.ts';
import { record } from '../../runtime/record.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { GetLocalCustomer, LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { CustomerDataSyncRec } from '../CustomerDataSyncRec.ts';
import { CustomerSync } from '../CustomerSync.ts';
import { TriggerOfflineDataSync } from '../syncQueue.ts';
import { syncUnit } from '../syncUnit.ts';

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

/** Sends the customer as the phone holds it, and takes over what the back end knows better. */
export const OfflineDataSync_CustomerData = syncUnit({
  async ask() {
    const CustomerData = (await GetLocalCustomer()) ?? LocalCustomerRec();
    return { ...(await ServerDataSync_CustomerData({ CustomerData })), CustomerData };
  },
  async write({ ResultCustomerData, SyncStatus, IsSvg, CustomerData }) {
    VQM_Common_MCW.IsSvg.value = IsSvg;
    const isNews = SyncStatus.some((status) => status.IsSync && status.SyncUnit === SyncUnit.Customer);
    const current = (await GetLocalCustomer()) ?? LocalCustomerRec();
    if (isNews && JSON.stringify(current) !== JSON.stringify(CustomerData)) {
      // The shopper has chosen another store meanwhile, say: the answer would take the choice back.
      TriggerOfflineDataSync(MainSyncUnit.CustomerData);
      return { NeedLogout: false };
    }
    const { NeedLogout, IsStoreSelected } = isNews
      ? await CustomerSync(ResultCustomerData)
      : { NeedLogout: false, IsStoreSelected: current.StoreId !== 0 };
    if (!NeedLogout) Zivrana.IsStoreSelected.value = IsStoreSelected;
    return { NeedLogout };
  },
});
