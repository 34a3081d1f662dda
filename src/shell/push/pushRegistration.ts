import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { deviceFacts } from '../../platform/device.ts';
import { isSignedIn, signedInUser } from '../../runtime/calls/session.ts';
import { clientVariables, ofCustomer, ofPhone } from '../../runtime/values/clientVariables.ts';
import { addSeconds, now } from '../../runtime/values/dateTime.ts';
import { dateTime, integer } from '../../runtime/values/fields.ts';
import { trace } from '../../runtime/work/trace.ts';
import { deviceRegistry } from './deviceRegistry.ts';

const ApplicationId = 'Zivrana';

const { TokenValidity, TokenCheckedOn } = clientVariables('CloudMessagesWrapper', {
  /** After how many days the token is looked at again. */
  TokenValidity: ofPhone(integer(5)),
  TokenCheckedOn: ofCustomer(dateTime()),
});

export const PushNotificationGetTokenValidity = () => TokenValidity.value;
export const PushNotificationSetTokenValidity = (days = 0) => {
  TokenValidity.value = days;
};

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

async function thisDevice() {
  const { hardwareId, operatingSystem } = await deviceFacts();
  return { DeviceHardwareId: hardwareId, DevicePlatform: GetDevicePlatform(operatingSystem), ApplicationId };
}

/** A registration that fails must hold nobody up: neither a sign-in nor a logout depends on it. */
async function attempt(what: string, work: () => Promise<boolean>): Promise<boolean> {
  try {
    const Success = await work();
    trace('CloudMessagesWrapper', `${what}, success: ${Success}`);
    return Success;
  } catch (failure) {
    trace('CloudMessagesWrapper', `${what} failed`, failure);
    return false;
  }
}

/** Registers this phone for the signed-in customer's messages. */
export async function InitCloudMessagingWrap(): Promise<{ Token: string; Success: boolean }> {
  let Token = '';
  const Success = await attempt('register device', async () => {
    Token = (await (await pushMessaging())?.register()) ?? '';
    // An empty token would take the place of a good one.
    if (!Token) return false;
    const { DeviceHardwareId, DevicePlatform } = await thisDevice();
    const device = {
      RegistrationId: Token,
      DeviceHardwareId,
      DevicePlatform,
      UserId: signedInUser.value,
      ApplicationId,
    };
    return (await deviceRegistry.RegisterDevice(device)).Success;
  });
  return { Token, Success };
}

/** Tells the back end the token that the phone has now. */
export const RefreshToken = () =>
  attempt('refresh token', async () => {
    const RegistrationId = await (await pushMessaging())?.register();
    if (!RegistrationId) return false;
    return (await deviceRegistry.RefreshToken({ ...(await thisDevice()), RegistrationId })).Success;
  });

/** Whether the back end knows the phone's current token. */
export async function IsTokenUpdated(): Promise<boolean> {
  const { hardwareId: HardwareId } = await deviceFacts();
  const asked = { HardwareId, UserId: signedInUser.value, AppId: ApplicationId };
  return (await deviceRegistry.GetTokenStatusByHdwIdAndUserId(asked)).IsTokenUpToDate;
}

export const UnregisterDeviceNative = () =>
  attempt('unregister on the phone', async () => {
    await (await pushMessaging())?.unregister();
    return true;
  });

/** Ends the messages, on the phone and at the back end: each also when the other fails. */
export async function UnregisterDeviceNewPlugin(): Promise<void> {
  await UnregisterDeviceNative();
  await attempt('unregister device', async () => {
    const { DeviceHardwareId } = await thisDevice();
    await deviceRegistry.UnregisterDevice({ ApplicationId, DeviceHardwareId });
    return true;
  });
}

/** Phones change their token at will: one that the back end no longer knows would end all messages. */
export async function renewRegistration(): Promise<void> {
  const isChecked = now() < addSeconds(TokenCheckedOn.value, TokenValidity.value * 24 * 3600);
  if (isChecked || !isSignedIn() || !(await pushMessaging())) return;
  if (!(await IsTokenUpdated())) await InitCloudMessagingWrap();
  TokenCheckedOn.value = now();
}
