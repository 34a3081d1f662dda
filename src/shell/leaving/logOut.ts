import { inTime } from '../../runtime/work/inTime.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { beginAnew } from './beginAnew.ts';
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
    await beginAnew();
  }
}
