import { HomeSection } from '../../model/HomeSection.ts';
import { tolerate } from '../../runtime/work/failures.ts';
import { inTime } from '../../runtime/work/inTime.ts';
import { openSection } from '../openSections.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { oweFarewell, sayFarewell } from './farewell.ts';

const patience = 3_000;

/** Ends the customer's presence on this phone, whatever the connection does. */
export async function DoLogout(): Promise<void> {
  oweFarewell();
  await ClearLocalData();
  await inTime(patience, tolerate('farewell', sayFarewell)).catch(() => {});
}

/** Signs the customer out, and begins again where one signs in. */
export async function logOut(): Promise<void> {
  try {
    await DoLogout();
  } finally {
    // Whatever has failed: no screen may go on showing what was the customer's.
    await openSection(HomeSection.Welcome);
  }
}
