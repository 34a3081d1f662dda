import { StaticContentSyncStructRec } from '../../model/configuration/staticContentRecords.ts';
import { list, optional } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalCustomerRec } from '../../store/customer/LocalCustomer.ts';
import { LocalSearchCategoryRec } from '../../store/leaflets/LocalSearchCategory.ts';

/** What follows the customer's language, as `Locale` of the customer's row names it. */
export const ServerDataSync_ChangeLanguage = serverCall('Zivrana_Sync/ActionServerDataSync_ChangeLanguage', {
  version: 'R79XeTViRRMb14hwnzCnzA',
  inputs: { CustomerData: LocalCustomerRec },
  outputs: {
    SearchCategoryList: optional(list(LocalSearchCategoryRec)),
    StaticContentAttributes: list(StaticContentSyncStructRec),
  },
});
