import { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { lockTextSize } from '../../platform/display/textSize.ts';
import { isOnline } from '../../platform/network.ts';
import { UserException } from '../../runtime/work/exceptions.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import { GetCurrentLocation } from '../../stores/data/location/GetCurrentLocation.ts';
import { OfflineDataSycn_InitialOnResume } from '../../sync/sequences.ts';
import { toOutdated } from '../breaks/notices.ts';
import { tellBackEnd } from '../start/tellBackEnd.ts';
import { CheckOutendet } from './CheckOutendet.ts';
import { lookForBreak, mayBeBreak } from './CheckTechnicalBreak.ts';

/** Brings the app up to date when it comes back to the front. Without a connection it fails, and changes nothing. */
export async function OnApplicationResume(): Promise<void> {
  AddActivity({
    Type: LocalCustomerActivityType.action,
    Message: 'Resume application',
    Action: 'OnApplicationResume',
  });
  await tolerate('lockTextSize', lockTextSize);
  if (!isOnline.value) throw new UserException('Zivrana.NoNetworkConnection', 'No network connection');
  await CheckOutendet();
  if (Zivrana.ApplicationIsOutdated.value) return background('hold up', toOutdated);
  if (Zivrana.MaintenancePage.value) {
    const notice = await lookForBreak();
    background('hold up', () => notice);
  } else if (mayBeBreak()) {
    // No break is known, so the rest does not wait for the answer, which may not come.
    background('look for a break', lookForBreak);
  }
  background('tellBackEnd', tellBackEnd);
  await OfflineDataSycn_InitialOnResume();
  await GetCurrentLocation();
}
