import { isOnline } from '../../platform/network.ts';
import { navigate } from '../../runtime/navigation/navigation.ts';
import { tolerate } from '../../runtime/work/failures.ts';
import { TechnicalBreakScreen } from '../../screens/shell.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { OfflineDataSync_PhoneCountry } from '../../sync/units/OfflineDataSync_PhoneCountry.ts';
import { CheckOutendet } from '../resume/CheckOutendet.ts';
import { refreshTechnicalBreak } from '../resume/CheckTechnicalBreak.ts';
import { tellBackEnd } from './tellBackEnd.ts';

/** The answer of an earlier start may be out of date, and would hold the shopper up. */
async function lookForHindrances(): Promise<void> {
  await refreshTechnicalBreak();
  await CheckOutendet();
  if (Zivrana.MaintenancePage.value)
    await navigate(TechnicalBreakScreen, { Message: Zivrana.MaintenancePageMessage.value });
}

/** What a newly started app asks the back end, beside the first screen. Without a connection it waits. */
export async function InitialApplicationAction(): Promise<void> {
  if (!isOnline.value) return;
  await Promise.all([
    tolerate('CheckTechnicalBreak', lookForHindrances),
    tolerate('OfflineDataSync_PhoneCountry', OfflineDataSync_PhoneCountry),
    tellBackEnd(),
  ]);
}
