import { StaticContentSyncStructRec } from '../../model/configuration/staticContentRecords.ts';
import { readableRow } from '../../phoneData/customer/cardNumber.ts';
import { GetLocalCustomer, LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { LocalSearchCategory, LocalSearchCategoryRec } from '../../phoneData/leaflets/LocalSearchCategory.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { noDateTime } from '../../runtime/values/dateTime.ts';
import { list } from '../../runtime/values/fields.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { SaveStaticContentAttributes } from '../rows/SaveStaticContentAttributes.ts';

/** Brings stored texts in the language that `Locale` of the customer's row names. */
export const ServerDataSync_ChangeLanguage = serverCall('Zivrana_Sync/ActionServerDataSync_ChangeLanguage', {
  inputs: { CustomerData: LocalCustomerRec },
  outputs: {
    SearchCategoryList: list(LocalSearchCategoryRec),
    StaticContentAttributes: list(StaticContentSyncStructRec),
  },
});

/** The back end does not say for how long its texts count. */
const SyncValidityLanguageContent = 24 * 3600;

export const OfflineDataSync_ChangeLanguage = syncUnit({
  validity: 'SyncValidityLanguageContent',
  isInLanguage: true,
  table: LocalSearchCategory,
  async ask() {
    const row = await GetLocalCustomer();
    if (!row) return undefined;
    // It only names the language. No back end keeps a row so old, which may still lack what a new phone has not heard of.
    const CustomerData = await readableRow({ ...row, UpdatedOn: noDateTime });
    return { ...(await ServerDataSync_ChangeLanguage({ CustomerData })), SyncValidityLanguageContent };
  },
  async write({ SearchCategoryList, StaticContentAttributes }) {
    await LocalSearchCategory.replaceAll(SearchCategoryList);
    await SaveStaticContentAttributes(StaticContentAttributes);
  },
});
