import { isOnline } from '../../platform/network.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { TechnicalBreakScreen } from '../../screens/shell.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { OfflineDataSync_PhoneCountry } from '../../sync/units/OfflineDataSync_PhoneCountry.ts';
import { CheckOutendet } from '../resume/CheckOutendet.ts';
import { refreshTechnicalBreak } from '../resume/CheckTechnicalBreak.ts';
import { tellBackEnd } from './tellBackEnd.ts';

/** The answer of an earlier start may be out of date, and would hold the shopper up. */
async function lookForHindrances(): Promise<Way | undefined> {
  await refreshTechnicalBreak();
  await CheckOutendet();
  const { MaintenancePage, MaintenancePageMessage } = Zivrana;
  return MaintenancePage.value
    ? to(TechnicalBreakScreen, { Message: MaintenancePageMessage.value })
    : undefined;
}

/** What a newly started app asks the back end, beside the first screen. Without a connection it waits. */
export async function InitialApplicationAction(): Promise<void> {
  if (!isOnline.value) return;
  background('CheckTechnicalBreak', lookForHindrances);
  await Promise.all([tolerate('OfflineDataSync_PhoneCountry', OfflineDataSync_PhoneCountry), tellBackEnd()]);
}
