import { StaticContentSyncStructRec } from '../../model/configuration/staticContentRecords.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { list, optional } from '../../runtime/values/fields.ts';
import { GetLocalCustomer, LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { LocalSearchCategoryRec, SaveSearchCategories } from '../../store/leaflets/LocalSearchCategory.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { SaveStaticContentAttributes } from '../rows/SaveStaticContentAttributes.ts';

/** What follows the customer's language, as `Locale` of the customer's row names it. */
export const ServerDataSync_ChangeLanguage = serverCall('Zivrana_Sync/ActionServerDataSync_ChangeLanguage', {
  version: 'R79XeTViRRMb14hwnzCnzA',
  inputs: { CustomerData: LocalCustomerRec },
  outputs: {
    SearchCategoryList: optional(list(LocalSearchCategoryRec)),
    StaticContentAttributes: list(StaticContentSyncStructRec),
  },
});

export const OfflineDataSync_ChangeLanguage = syncUnit({
  async ask() {
    return ServerDataSync_ChangeLanguage({ CustomerData: (await GetLocalCustomer()) ?? LocalCustomerRec() });
  },
  async write({ SearchCategoryList, StaticContentAttributes }) {
    if (SearchCategoryList) await SaveSearchCategories(SearchCategoryList);
    await SaveStaticContentAttributes(StaticContentAttributes);
  },
});
