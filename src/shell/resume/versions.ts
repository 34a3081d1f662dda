import { deviceFacts } from '../../platform/device.ts';
import type { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { clientVariables, ofPhone } from '../../runtime/values/clientVariables.ts';
import { now } from '../../runtime/values/dateTime.ts';
import { dateTime, integer, text } from '../../runtime/values/fields.ts';
import { LostAnswer } from '../../runtime/work/exceptions.ts';

/** The last word of the back end on the app's versions. Without one, no version is outdated. */
export const versions = clientVariables('Versions', {
  Least: ofPhone(text()),
  Recommended: ofPhone(text()),
  NeededAndroid: ofPhone(integer()),
  NeedediOS: ofPhone(integer()),
  /** When the back end has answered last, also with a failure: it may not have this call. */
  AnsweredOn: ofPhone(dateTime()),
});

export const GetVersions = serverCall('Zivrana/ActionGetVersions', {
  outputs: {
    /** Below the first one the app no longer works, below the second it recommends the newest one. */
    LeastVersion: text(),
    RecommendedVersion: text(),
    /** The systems that the newest version needs, such as 17. */
    NeededAndroid: integer(),
    NeedediOS: integer(),
  },
});

export async function refreshVersions(): Promise<void> {
  const answer = await GetVersions().catch((failure) => {
    if (!(failure instanceof LostAnswer)) versions.AnsweredOn.value = now();
    throw failure;
  });
  versions.AnsweredOn.value = now();
  versions.Least.value = answer.LeastVersion;
  versions.Recommended.value = answer.RecommendedVersion;
  versions.NeededAndroid.value = answer.NeededAndroid;
  versions.NeedediOS.value = answer.NeedediOS;
}

const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10));

/** Whether a version is below another one. A browser's, or one that cannot be read, never is. */
export function isOlder(version: string, than: string): boolean {
  const own = numbersOf(version);
  for (const [place, other] of numbersOf(than).entries()) {
    const number = own[place] ?? 0;
    if (number !== other) return number < other;
  }
  return false;
}

/** Whether the newest version of the app runs on this phone's system. */
export async function canBeUpdated(): Promise<boolean> {
  const needed: Partial<Record<Mobile_OperatingSystem, number>> = {
    Android: versions.NeededAndroid.value,
    iOS: versions.NeedediOS.value,
  };
  const { operatingSystem, systemVersion } = await deviceFacts();
  // A system version that cannot be read does not keep the shopper from trying.
  return !(Number.parseInt(systemVersion, 10) < (needed[operatingSystem] ?? 0));
}
