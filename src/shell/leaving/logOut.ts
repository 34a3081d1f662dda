import { inTime } from '../../runtime/work/inTime.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { tellAll } from '../../sync/queue/syncUnit.ts';
import { beginAnew } from './beginAnew.ts';
import { ClearLocalData } from './ClearLocalData.ts';
import { oweFarewell, sayFarewell } from './farewell.ts';

const patience = 3_000;

/** Logs the customer out on this phone, with or without a connection. */
export async function DoLogout(): Promise<void> {
  await inTime(patience, tellAll()).catch(() => {});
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
