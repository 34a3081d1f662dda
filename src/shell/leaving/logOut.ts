import { inTime } from '../../runtime/work/inTime.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { isRowUntold } from '../../sync/choices.ts';
import { tellLanguage } from '../../sync/units/OfflineDataSync_ChangeLanguage.ts';
import { OfflineDataSync_CustomerData } from '../../sync/units/OfflineDataSync_CustomerData.ts';
import { tellWhatWasRead } from '../../sync/units/OfflineDataSyncProc_InApp.ts';
import { beginAnew } from './beginAnew.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { oweFarewell, sayFarewell } from './farewell.ts';

const patience = 3_000;

/** What the customer has chosen goes with the phone's data, unless the back end has heard of it. */
async function tellChoices(): Promise<void> {
  if (isRowUntold()) await OfflineDataSync_CustomerData();
  await tellLanguage();
}

/** Ends the customer's presence on this phone, whatever the connection does. */
export async function DoLogout(): Promise<void> {
  const told = [tolerate('tell choices', tellChoices), tolerate('tell what was read', tellWhatWasRead)];
  await inTime(patience, Promise.all(told)).catch(() => {});
  oweFarewell();
  await ClearLocalData();
  await inTime(patience, tolerate('farewell', sayFarewell)).catch(() => {});
}

/** Signs the customer out, and begins again where one signs in. */
export async function logOut(): Promise<void> {
  try {
    await DoLogout();
  } finally {
    await beginAnew();
  }
}
