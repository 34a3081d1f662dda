import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { isOnline } from '../../platform/network.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { AddActivity } from '../../store/activity/AddActivity.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { GetCurrentLocation } from '../../stores/data/location/GetCurrentLocation.ts';
import { OfflineDataSycn_InitialOnResume } from '../../sync/sequences.ts';
import { CheckOutendet } from './CheckOutendet.ts';
import { refreshTechnicalBreak } from './CheckTechnicalBreak.ts';

/** Brings the app up to date when it comes back to the front. Without a connection it changes nothing. */
export async function OnApplicationResume(): Promise<void> {
  AddActivity({
    Type: LocalCustomerActivityType.action,
    Message: 'Resume application',
    Action: 'OnApplicationResume',
  });
  if (!isOnline.value) throw new UserException('Zivrana.NoNetworkConnection', 'No network connection');
  await CheckOutendet();
  if (Zivrana.ApplicationIsOutdated.value) return;
  if (Zivrana.MaintenancePage.value) await refreshTechnicalBreak();
  await OfflineDataSycn_InitialOnResume();
  await GetCurrentLocation();
}
