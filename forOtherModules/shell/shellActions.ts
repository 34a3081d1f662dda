import { Zivrana } from '../../src/phoneData/Zivrana.ts';
import { openExternal } from '../../src/platform/app/openExternal.ts';
import { isNativeShell } from '../../src/platform/facility.ts';
import { isSignedIn, signedInUser } from '../../src/runtime/calls/session.ts';
import { binary, readField } from '../../src/runtime/values/fields.ts';
import { setLocale } from '../../src/runtime/values/texts.ts';
import { forShopper } from '../../src/runtime/work/run.ts';
import { trace } from '../../src/runtime/work/trace.ts';
import { GetLogoutEvent } from '../../src/shell/leaving/leavingCalls.ts';
import { renewRegistration } from '../../src/shell/push/pushRegistration.ts';
import { TokenValidity } from '../../src/shell/push/pushToken.ts';
import { SetIsLocalizationPermissionRejected } from '../../src/stores/data/location/permissionMemory.ts';

/** True on a phone; elsewhere what the caller says. */
export const CheckWeb = (WorkOnWebSiteProperty = false) => isNativeShell || WorkOnWebSiteProperty;

export const GetDomainName = () => location.hostname;
export const Base2BinaryFuc = (Base64 = '') => readField(binary(), Base64);
export const SetDefaultLocalByParam = setLocale;
export const OpenExternalURL = (URL: string) => forShopper(() => openExternal(URL));

export const ConsoleLog = (Message: string) => trace('ConsoleLog', Message);

/** Writes to the log for the listed users alone, such as "12,407". */
export function LogUsers(IsLoadCompleteActive: boolean, UserList: string, message: string, Module: string) {
  if (IsLoadCompleteActive && isSignedIn() && UserList.includes(String(signedInUser.value)))
    trace(Module, message);
}

/** How many days pass before the back end is asked whether it still knows this phone. */
export const PushNotificationGetTokenValidity = () => TokenValidity.value;
export function PushNotificationSetTokenValidity(days = 0): void {
  TokenValidity.value = days;
}

export async function RefreshFirebaseToken(IsLoadCompleteActive: boolean, UserList: string): Promise<void> {
  await renewRegistration();
  LogUsers(IsLoadCompleteActive, UserList, 'the push token is up to date', 'RefreshFirebaseToken');
}

/** These two do nothing. Callers rely only on their being there. */
export const Dynatrance = () => {};
export const Dynatrance_User = (_Name: string) => {};

export async function NoticeLogoutEvent(): Promise<void> {
  if (isSignedIn()) await GetLogoutEvent();
}

export function ClearClientVariables(): void {
  Zivrana.QRImage.value = '';
  Zivrana.PreviousURL.value = '';
  Zivrana.IsStoreFileUploaded.value = false;
  Zivrana.IsStartBlikActivation.value = false;
  SetIsLocalizationPermissionRejected(false);
}
