import { type PushMessaging, PushRefused, pushMessaging } from '../../platform/app/pushMessaging.ts';
import { clientVariables, ofCustomer, ofPhone } from '../../runtime/values/clientVariables.ts';
import { noDateTime, now } from '../../runtime/values/dateTime.ts';
import { dateTime, integer, text } from '../../runtime/values/fields.ts';
import { inTime } from '../../runtime/work/inTime.ts';

export const { RegisteredToken, TokenCheckedOn, TokenValidity } = clientVariables('CloudMessagesWrapper', {
  /** Under this token the back end reaches the phone. */
  RegisteredToken: ofCustomer(text()),
  /** When the back end was last known to have it, or the shopper to want no messages. */
  TokenCheckedOn: ofCustomer(dateTime()),
  /** After how many days the back end is asked whether it still knows this phone. */
  TokenValidity: ofPhone(integer(5)),
});

/** Long, since the phone may ask the shopper first. */
const registerLimit = 60_000;
let asking: Promise<string> | undefined;

/** Coming back from the phone's question is a return to the app, which must not ask it again. */
function askOnce(messaging: PushMessaging): Promise<string> {
  asking ??= inTime(registerLimit, messaging.register()).finally(() => {
    asking = undefined;
  });
  return asking;
}

/** The token that the phone has now. */
export async function currentToken(): Promise<string> {
  const messaging = await pushMessaging();
  const token = messaging && (await askOnce(messaging).catch(noteRefusal));
  // An empty token would take the place of a good one.
  if (!token) throw new Error('the phone has no push token');
  return token;
}

/** A shopper who wants no messages is not asked again at every start. */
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

/** Notes what the back end has answered to a token. */
export function noteAnswer(token: string, { Success, ErrorMessage, ErrorCode }: Answer): void {
  if (!Success) throw new Error(ErrorMessage || ErrorCode || 'the back end has refused the token');
  RegisteredToken.value = token;
  TokenCheckedOn.value = now();
}

/** The phone is to be registered again, unless the customer leaves it. */
export function forgetToken(): void {
  RegisteredToken.value = '';
  TokenCheckedOn.value = noDateTime;
}
