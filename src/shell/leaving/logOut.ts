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

/** Before the phone's data are deleted, the back end hears of the customer's choices. */
async function tellChoices(): Promise<void> {
  if (isRowUntold()) await OfflineDataSync_CustomerData();
  await tellLanguage();
}

/** Logs the customer out on this phone, with or without a connection. */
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
