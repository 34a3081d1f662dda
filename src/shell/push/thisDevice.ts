import { deviceFacts } from '../../platform/device.ts';

/** The back end keeps each registration under this name and the phone's hardware id. */
export const ApplicationId = 'Zivrana';

const platformNumbers: Record<string, number> = {
  android: 0,
  Android: 0,
  ios: 1,
  iOS: 1,
  windows: 2,
  Windows: 2,
};

/** The back end's number for a platform's name; only these spellings count. */
export const GetDevicePlatform = (name: string) =>
  Object.hasOwn(platformNumbers, name) ? (platformNumbers[name] ?? 3) : 3;

export async function thisDevice() {
  const { hardwareId, operatingSystem } = await deviceFacts();
  return { DeviceHardwareId: hardwareId, DevicePlatform: GetDevicePlatform(operatingSystem), ApplicationId };
}
