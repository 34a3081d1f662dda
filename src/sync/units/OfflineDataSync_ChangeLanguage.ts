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

/** What follows the customer's language, as `Locale` of the customer's row names it. */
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
    // Who has chosen it may have closed the app before the row was written.
    if (isLanguageUntold()) await SetDefaultLocale(currentLocale.peek());
    const customer = (await GetLocalCustomer()) ?? LocalCustomerRec();
    const CustomerData = rowToTell(customer);
    return { ...(await ServerDataSync_ChangeLanguage({ CustomerData })), told: customer.Locale };
  },
  async write({ SearchCategoryList, StaticContentAttributes, told }) {
    // Another one may have been chosen meanwhile.
    if (isLanguageUntold() && (await GetLocalCustomer())?.Locale === told) {
      confirmLanguage();
      // All that the back end sends in it changes together, whoever has told it.
      for (const unit of inLanguage) TriggerOfflineDataSync(unit);
    }
    if (SearchCategoryList) await LocalSearchCategory.replaceAll(SearchCategoryList);
    await SaveStaticContentAttributes(StaticContentAttributes);
  },
});

/**
 * Comes before every question whose answer is in the language that the back end knows: it hears of a new one
 * first. What asks inside a computation asks again when the back end has heard of it.
 */
export async function tellLanguage(): Promise<void> {
  if (isLanguageUntold()) await forNow(OfflineDataSync_ChangeLanguage);
}
