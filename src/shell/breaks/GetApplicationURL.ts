/*
 * Asks the back end where the newest version is found, and picks the address for the phone's
 * system from the two in the answer.
 */
import { deviceFacts } from '../../platform/device.ts';
import { Mobile_OperatingSystem } from '../../platform/Mobile_OperatingSystem.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { text } from '../../runtime/values/fields.ts';

export const DataActionGetApplicationURL = serverCall(
  'Zivrana/Common/ApplicationIsOutdated/DataActionGetApplicationURL',
  {
    client: 'Zivrana',
    variables: { OperatingSystemsId: text(), Version: text(), URL: text() },
    outputs: { AndroidURL: text(), iOSURL: text() },
  },
);

/** Where this phone gets the app's newest version. A browser is sent where Android phones go. */
export async function GetApplicationURL(): Promise<string> {
  const { operatingSystem, platform, appVersion } = await deviceFacts();
  // This value goes into the question and also picks the answer below, so a browser on an iPhone
  // gets AndroidURL too.
  const OperatingSystemsId = platform === 'web' ? Mobile_OperatingSystem.Android : operatingSystem;
  // `hostname` leaves the port out: localhost:5173 is sent as localhost.
  const asked = { OperatingSystemsId, Version: appVersion, URL: location.hostname };
  const { AndroidURL, iOSURL } = await DataActionGetApplicationURL(asked);
  return OperatingSystemsId === Mobile_OperatingSystem.Android ? AndroidURL : iOSURL;
}
