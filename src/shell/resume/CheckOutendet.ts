import { Zivrana } from '../../phoneData/Zivrana.ts';
import { deviceFacts } from '../../platform/device.ts';
import { isOnline } from '../../platform/network.ts';
import { isWithin } from '../../runtime/values/dateTime.ts';
import { tolerate } from '../../runtime/work/run.ts';
import { canBeUpdated, isOlder, refreshVersions, versions } from './versions.ts';

const hour = 3600;
const week = 7 * 24 * hour;

/** Compares this version of the app with what the back end has said last. */
export async function compareVersions(): Promise<void> {
  const { appVersion } = await deviceFacts();
  const isAdvised = isOlder(appVersion, versions.Recommended.peek()) && (await canBeUpdated());
  const isWarnedLately = isWithin(week, Zivrana.OutendentApplicationWarningConfirmAt.peek());
  Zivrana.ApplicationIsOutdated.value = isOlder(appVersion, versions.Least.peek());
  Zivrana.OutendentApplicationWarningPopup.value = isAdvised && !isWarnedLately;
}

/** Whoever is held up does not wait for the hour to pass. */
const isDue = () => Zivrana.ApplicationIsOutdated.peek() || !isWithin(hour, versions.AnsweredOn.peek());

/** Finds out whether this version of the app may still be used, and whether a newer one is recommended. */
export async function CheckOutendet(): Promise<void> {
  if (isOnline.peek() && isDue()) await tolerate('refreshVersions', refreshVersions);
  await compareVersions();
}
