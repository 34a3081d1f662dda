import { pushMessaging } from '../../platform/app/pushMessaging.ts';
import { isSignedIn, signedInUser } from '../../runtime/calls/session.ts';
import { isWithin, now } from '../../runtime/values/dateTime.ts';
import { deviceRegistry } from './deviceRegistry.ts';
import { log, outcome } from './pushLog.ts';
import { currentToken, noteAnswer, RegisteredToken, TokenCheckedOn, TokenValidity } from './pushToken.ts';
import { ApplicationId, thisDevice } from './thisDevice.ts';

/** The reason of a failure, or an empty text: a failed registration must not stop the caller. */
const failureOf = (work: () => Promise<void>): Promise<string> =>
  work().then(
    () => '',
    (failure) => (failure as Error | undefined)?.message || 'unknown',
  );

/** Registers this phone for the signed-in customer's messages. */
export async function InitCloudMessagingWrap(): Promise<{ Token: string; Success: boolean }> {
  log('Entering CMW Module (register)');
  let Token = '';
  const failure = await failureOf(async () => {
    log('Entering RegisterDeviceCM Action');
    Token = await currentToken();
    const device = { ...(await thisDevice()), RegistrationId: Token, UserId: signedInUser.value };
    noteAnswer(Token, await deviceRegistry.RegisterDevice(device));
  });
  log('Register device exit:', ...outcome(failure));
  return { Token, Success: !failure };
}

/** Tells the back end the token that the phone has now, if it is another one. */
async function RefreshToken(): Promise<boolean> {
  const failure = await failureOf(async () => {
    const RegistrationId = await currentToken();
    if (RegistrationId === RegisteredToken.peek()) return;
    noteAnswer(
      RegistrationId,
      await deviceRegistry.RefreshToken({ ...(await thisDevice()), RegistrationId }),
    );
  });
  return !failure;
}

/** Whether the back end knows this phone as the customer's. */
async function IsTokenUpdated(): Promise<boolean> {
  const { DeviceHardwareId: HardwareId } = await thisDevice();
  const asked = { HardwareId, UserId: signedInUser.value, AppId: ApplicationId };
  const { IsTokenUpToDate } = await deviceRegistry.GetTokenStatusByHdwIdAndUserId(asked);
  if (IsTokenUpToDate) TokenCheckedOn.value = now();
  return IsTokenUpToDate;
}

/** Sees to it that messages go on coming: phones change their token at will, and a registration may have failed. */
export async function renewRegistration(): Promise<void> {
  if (!isSignedIn() || !(await pushMessaging())) return;
  const isChecked = isWithin(TokenValidity.peek() * 24 * 3600, TokenCheckedOn.peek());
  const isRegistered = RegisteredToken.peek() !== '';
  if (isChecked && !isRegistered) return;
  const isKnown = isRegistered && (isChecked || (await IsTokenUpdated()));
  if (!isKnown || !(await RefreshToken())) await InitCloudMessagingWrap();
}
