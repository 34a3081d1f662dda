import { deviceFacts } from '../../platform/device.ts';
import { addSeconds, now } from '../../runtime/values/dateTime.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { canBeUpdated, isOlder, versions } from './versions.ts';

const week = 7 * 24 * 3600;

/** Looks whether this version of the app may still be used, and whether a newer one is recommended. */
export async function CheckOutendet(): Promise<void> {
  const { appVersion } = await deviceFacts();
  const isAdvised = isOlder(appVersion, versions.Recommended.peek()) && (await canBeUpdated());
  const isWarnedLately = now() < addSeconds(Zivrana.OutendentApplicationWarningConfirmAt.peek(), week);
  Zivrana.ApplicationIsOutdated.value = isOlder(appVersion, versions.Least.peek());
  Zivrana.OutendentApplicationWarningPopup.value = isAdvised && !isWarnedLately;
}
