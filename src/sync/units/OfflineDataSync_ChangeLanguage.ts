import { StaticContentSyncStructRec } from '../../model/configuration/staticContentRecords.ts';
import { SetDefaultLocale } from '../../phoneData/customer/customerActions.ts';
import { GetLocalCustomer, LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { LocalSearchCategory, LocalSearchCategoryRec } from '../../phoneData/leaflets/LocalSearchCategory.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { forNow } from '../../runtime/database/liveQuery.ts';
import { list, optional } from '../../runtime/values/fields.ts';
import { currentLocale } from '../../runtime/values/texts.ts';
import { confirmLanguage, isLanguageUntold, rowToTell } from '../choices.ts';
import { TriggerOfflineDataSync } from '../queue/syncQueue.ts';
import { syncUnit } from '../queue/syncUnit.ts';
import { SaveStaticContentAttributes } from '../rows/SaveStaticContentAttributes.ts';

/** Brings stored texts in the language that `Locale` of the customer's row names. */
export const ServerDataSync_ChangeLanguage = serverCall('Zivrana_Sync/ActionServerDataSync_ChangeLanguage', {
  version: 'R79XeTViRRMb14hwnzCnzA',
  inputs: { CustomerData: LocalCustomerRec },
  outputs: {
    SearchCategoryList: optional(list(LocalSearchCategoryRec)),
    StaticContentAttributes: list(StaticContentSyncStructRec),
  },
});

const inLanguage = ['J4Y', 'QORM', 'Loyality', 'Carousel', 'InApp'] as const;

export const OfflineDataSync_ChangeLanguage = syncUnit({
  async ask() {
    // The app may have been closed before the chosen language was written to the row.
    if (isLanguageUntold()) await SetDefaultLocale(currentLocale.peek());
    const customer = (await GetLocalCustomer()) ?? LocalCustomerRec();
    const CustomerData = rowToTell(customer);
    return { ...(await ServerDataSync_ChangeLanguage({ CustomerData })), told: customer.Locale };
  },
  async write({ SearchCategoryList, StaticContentAttributes, told }) {
    // Another one may have been chosen meanwhile.
    if (isLanguageUntold() && (await GetLocalCustomer())?.Locale === told) {
      confirmLanguage();
      // Everything that comes in the customer's language is fetched again.
      for (const unit of inLanguage) TriggerOfflineDataSync(unit);
    }
    if (SearchCategoryList) await LocalSearchCategory.replaceAll(SearchCategoryList);
    await SaveStaticContentAttributes(StaticContentAttributes);
  },
});

/**
 * Units whose answers depend on the language call this first, so that the back end knows a new one before it answers.
 * A computation that has called it runs again once the back end knows.
 */
export async function tellLanguage(): Promise<void> {
  if (isLanguageUntold()) await forNow(OfflineDataSync_ChangeLanguage);
}
