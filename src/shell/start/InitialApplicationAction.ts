import { isOnline } from '../../platform/network.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { TechnicalBreakScreen } from '../../screens/shell.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { OfflineDataSync_PhoneCountry } from '../../sync/units/OfflineDataSync_PhoneCountry.ts';
import { renewRegistration } from '../push/pushRegistration.ts';
import { refreshTechnicalBreak } from '../resume/CheckTechnicalBreak.ts';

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
