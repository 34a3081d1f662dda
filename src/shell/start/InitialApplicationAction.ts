import { Zivrana } from '../../model/Zivrana.ts';
import { renewRegistration } from '../../notifications/push/pushRegistration.ts';
import { isOnline } from '../../platform/network.ts';
import { navigate } from '../../runtime/navigation.ts';
import { OfflineDataSync_PhoneCountry } from '../../sync/units/OfflineDataSync_PhoneCountry.ts';
import { refreshTechnicalBreak } from '../resume/CheckTechnicalBreak.ts';
import { TechnicalBreakScreen } from '../screens.ts';

/** What a newly started app asks the back end, beside the first screen. Without a connection it waits. */
export async function InitialApplicationAction(): Promise<void> {
  if (!isOnline.value) return;
  // The answer of an earlier start may be out of date, and would hold the shopper up.
  await refreshTechnicalBreak();
  if (Zivrana.MaintenancePage.value)
    await navigate(TechnicalBreakScreen, { Message: Zivrana.MaintenancePageMessage.value });
  await OfflineDataSync_PhoneCountry();
  await renewRegistration();
}
