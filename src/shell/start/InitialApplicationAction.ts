import { isOnline } from '../../platform/network.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { OfflineDataSync_PhoneCountry } from '../../sync/units/OfflineDataSync_PhoneCountry.ts';
import { CheckOutendet } from '../resume/CheckOutendet.ts';
import { lookForBreak, mayBeBreak } from '../resume/CheckTechnicalBreak.ts';
import { tellBackEnd } from './tellBackEnd.ts';

/**
 * Asks about a technical break and an outdated version, which hold the shopper up. After an answer, only a return to
 * the app asks again.
 */
export async function lookForHindrances(): Promise<Way | undefined> {
  if (!mayBeBreak()) return undefined;
  const [way] = await Promise.all([lookForBreak(), CheckOutendet()]);
  return way;
}

/** The questions of a newly started app to the back end, beside the first screen. Without a connection they wait. */
export async function InitialApplicationAction(): Promise<void> {
  if (!isOnline.value) return;
  background('look for hindrances', lookForHindrances);
  await Promise.all([tolerate('OfflineDataSync_PhoneCountry', OfflineDataSync_PhoneCountry), tellBackEnd()]);
}
