import { deviceFacts } from '../../platform/device.ts';
import { addSeconds, now } from '../../runtime/values/dateTime.ts';
import { settings } from '../../settings/settings.ts';
import { Zivrana } from '../../store/Zivrana.ts';

const week = 7 * 24 * 3600;

/** Looks whether this version of the app may still run on this phone, and whether a newer one is due. */
export async function CheckOutendet(): Promise<void> {
  const { operatingSystem, platform, systemVersion } = await deviceFacts();
  const wanted = settings.systemVersions[operatingSystem];
  const Version = platform === 'web' ? 0 : Number.parseInt(systemVersion, 10);
  // A browser, an unknown system or an unreadable version say nothing about the installed app.
  const isBelow = (least = 0) => Version > 0 && Version < least;
  Zivrana.ApplicationIsOutdated.value = isBelow(wanted?.least);
  const isWarnedLately = now() < addSeconds(Zivrana.OutendentApplicationWarningConfirmAt.value, week);
  Zivrana.OutendentApplicationWarningPopup.value = isBelow(wanted?.recommended) && !isWarnedLately;
}
