import { PushRefused, pushMessaging } from '../../platform/app/pushMessaging.ts';
import { isSignedIn, signedInUser } from '../../runtime/calls/session.ts';
import { clientVariables, ofCustomer } from '../../runtime/values/clientVariables.ts';
import { addSeconds, NullDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime, text } from '../../runtime/values/fields.ts';
import { inTime } from '../inTime.ts';
import { deviceRegistry } from './deviceRegistry.ts';
import { ApplicationId, thisDevice } from './thisDevice.ts';

/** After how many days the back end is asked whether it still knows this phone. */
const TokenValidity = 5;

const { RegisteredToken, TokenCheckedOn } = clientVariables('CloudMessagesWrapper', {
  /** Under this token the back end reaches the phone. */
  RegisteredToken: ofCustomer(text()),
  TokenCheckedOn: ofCustomer(dateTime()),
});

const say = (...lines: string[]) => console.debug(lines.join('\n'));
const outcome = (failure: string) => [`Success: ${!failure}`, `Error: ${failure}`];

/** A registration that fails must hold nobody up. Gives what was wrong, and nothing when all went well. */
const failureOf = (work: () => Promise<void>): Promise<string> =>
  work().then(
    () => '',
    (failure) => (failure as Error | undefined)?.message || 'unknown',
  );

/** The phone may ask the shopper first, who takes some time. */
const registerLimit = 60_000;

async function currentToken(): Promise<string> {
  const messaging = await pushMessaging();
  const token = messaging && (await inTime(registerLimit, messaging.register()).catch(noteRefusal));
  // An empty token would take the place of a good one.
  if (!token) throw new Error('the phone has no push token');
  return token;
}

/** Whoever wants no messages is not asked again at every start. */
function noteRefusal(failure: unknown): never {
  if (failure instanceof PushRefused) {
    RegisteredToken.value = '';
    TokenCheckedOn.value = now();
  }
  throw failure;
}

interface Answer {
  Success: boolean;
  ErrorMessage: string;
  ErrorCode: string;
}

function noteAnswer(token: string, { Success, ErrorMessage, ErrorCode }: Answer): void {
  if (!Success) throw new Error(ErrorMessage || ErrorCode || 'the back end has refused the token');
  RegisteredToken.value = token;
  TokenCheckedOn.value = now();
}

/** Registers this phone for the signed-in customer's messages. */
export async function InitCloudMessagingWrap(): Promise<{ Token: string; Success: boolean }> {
  say('Entering CMW Module (register)');
  let Token = '';
  const failure = await failureOf(async () => {
    say('Entering RegisterDeviceCM Action');
    Token = await currentToken();
    const device = { ...(await thisDevice()), RegistrationId: Token, UserId: signedInUser.value };
    noteAnswer(Token, await deviceRegistry.RegisterDevice(device));
  });
  say('Register device exit:', ...outcome(failure));
  return { Token, Success: !failure };
}

/** Tells the back end the token that the phone has now, if it is another one. */
export async function RefreshToken(): Promise<boolean> {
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
export async function IsTokenUpdated(): Promise<boolean> {
  const { DeviceHardwareId: HardwareId } = await thisDevice();
  const asked = { HardwareId, UserId: signedInUser.value, AppId: ApplicationId };
  const { IsTokenUpToDate } = await deviceRegistry.GetTokenStatusByHdwIdAndUserId(asked);
  if (IsTokenUpToDate) TokenCheckedOn.value = now();
  return IsTokenUpToDate;
}

/** Sees to it that messages go on coming: phones change their token at will, and a registration may have failed. */
export async function renewRegistration(): Promise<void> {
  if (!isSignedIn() || !(await pushMessaging())) return;
  const isChecked = now() < addSeconds(TokenCheckedOn.peek(), TokenValidity * 24 * 3600);
  const isRegistered = RegisteredToken.peek() !== '';
  if (isChecked && !isRegistered) return;
  const isKnown = isRegistered && (isChecked || (await IsTokenUpdated()));
  if (!isKnown || !(await RefreshToken())) await InitCloudMessagingWrap();
}

const unregisterLimit = 5_000;

/** Ends the messages on the phone itself. */
export async function UnregisterDeviceNative() {
  say('Unregistering the device from push messages');
  try {
    await inTime(unregisterLimit, Promise.resolve((await pushMessaging())?.unregister()));
    return { Success: true, ErrorCode: '', ErrorMessage: '' };
  } catch (failure) {
    const { code = '', message = '' } = failure as { code?: string; message?: string };
    return { Success: false, ErrorCode: String(code), ErrorMessage: message };
  }
}

/** Ends the messages, on the phone and at the back end. Rejects when the back end has still to hear of it. */
export async function UnregisterDeviceNewPlugin(): Promise<void> {
  say('Entering CMW Module (unregister)');
  // Whoever stays a customer after all is registered again.
  RegisteredToken.value = '';
  TokenCheckedOn.value = NullDateTime;
  say('Entering UnregisterDeviceCM Action');
  let { ErrorMessage } = await UnregisterDeviceNative();
  const { DeviceHardwareId } = await thisDevice();
  try {
    await deviceRegistry.UnregisterDevice({ ApplicationId, DeviceHardwareId });
  } catch (failure) {
    ErrorMessage = (failure as Error).message;
    throw failure;
  } finally {
    say('Unregister device exit', ...outcome(ErrorMessage));
  }
}
