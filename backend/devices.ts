/*
 * Remembers which customer uses which phone, so that push messages find their way, and turns deep
 * links into paths. Registering writes an entry, and the later calls touch or confirm it only if
 * it belongs to the customer who is signed in. The deep link call uses neither the entries nor the
 * session.
 */
import { GetUrlFromDeeplink } from '../forOtherModules/shell/serverCalls.ts';
import { deviceRegistry } from '../src/shell/push/deviceRegistry.ts';
import { answer } from './answer.ts';
import { remembered } from './remembered.ts';
import { signedIn } from './sessions.ts';

interface Device {
  token: string;
  platform: number;
  /**
   * Decides whose messages reach the phone, and who may refresh or remove the entry.
   */
  userId: number;
}

/** The phones that get push messages, by application and hardware id. */
const devices = remembered<Record<string, Device>>('devices', () => ({}));

/**
 * One phone has an entry of its own for each application on it: app/abc and other/abc are two
 * devices.
 */
const keyOf = (application: string, hardwareId: string) => `${application}/${hardwareId}`;

/** The tokens of the phones on which this customer is signed in. */
export const tokensOf = (userId: number): string[] =>
  Object.values(devices.value)
    .filter((device) => device.userId === userId)
    .map(({ token }) => token);

answer(deviceRegistry.RegisterDevice, (device, session) => {
  if (!device.RegistrationId) return { ErrorMessage: 'There is no token', ErrorCode: 'TOKEN' };
  // Replaces an earlier entry of the same phone. When a second customer registers there, tokensOf
  // no longer finds it for the first.
  devices.value[keyOf(device.ApplicationId, device.DeviceHardwareId)] = {
    token: device.RegistrationId,
    platform: device.DevicePlatform,
    userId: signedIn(session),
  };
  return { Success: true };
});

answer(deviceRegistry.RefreshToken, ({ ApplicationId, DeviceHardwareId, RegistrationId }, session) => {
  const device = devices.value[keyOf(ApplicationId, DeviceHardwareId)];
  // A phone without an entry gives undefined here, which equals no id, so it gets the same error
  // as somebody else's phone.
  if (device?.userId !== signedIn(session))
    return { ErrorMessage: 'The device is not registered', ErrorCode: 'DEVICE' };
  device.token = RegistrationId;
  return { Success: true };
});

answer(deviceRegistry.UnregisterDevice, ({ ApplicationId, DeviceHardwareId }, session) => {
  const key = keyOf(ApplicationId, DeviceHardwareId);
  // An entry of another customer stays, and the answer is the same either way.
  if (devices.value[key]?.userId === signedIn(session)) delete devices.value[key];
  return {};
});

answer(deviceRegistry.GetTokenStatusByHdwIdAndUserId, ({ HardwareId, AppId }, session) => ({
  IsTokenUpToDate: devices.value[keyOf(AppId, HardwareId)]?.userId === signedIn(session),
}));

answer(GetUrlFromDeeplink, ({ Deeplink }) => ({
  URL: Deeplink.ScreenName ? `/Zivrana/${Deeplink.ScreenName}` : '',
}));
