import { ErrorType } from '../../model/events/ErrorType.ts';
import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { yesOrNo } from '../../runtime/values/yesOrNo.ts';
import { CommunicationException } from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { VQM_Error } from '../onBoardingCalls.ts';

const page = { Type: 'goTo', Screen: 'Onboarding', Widget: 'Page' } as const;

/** Leads to the error screen when the back end refuses this customer. */
export function RegistrationMainWidgetError(
  Message: string,
  ErrorTypeId: string,
  ScreenErrorTypeId: ScreenErrorType | '',
  IsLoading: boolean,
): Way {
  AddActivity({
    ...page,
    Message: 'Go to ErrorScreen ',
    Data: `ErrorCode: ${ErrorTypeId}\r\nMessage: ${Message}`,
    Action: 'RegistrationMainWidgetError',
  });
  if (ErrorTypeId === ErrorType.BlockedUser)
    return to(ErrorScreen, { ErrorTypeId, ScreenErrorTypeId, ErrorType: ErrorTypeId });
  return to(ErrorScreen, {
    ScreenErrorTypeId: ScreenErrorType.PlatformCloud,
    ErrorType: ScreenErrorType.PlatformCloud,
    ExceptionMessage: yesOrNo(IsLoading),
  });
}

/** Leads to the error screen when the number is blocked for some minutes, or no SMS can be sent to it. */
export function RegistrationMainWidgetSMSSedningError(
  IsBlocked: boolean,
  BlockedMinutes: number,
  PhoneNumber: string,
): Way {
  AddActivity({
    ...page,
    Message: 'Go to ErrorScreen',
    Action: 'RegistrationMainWidgetSMSSedningError',
    CurrentActivityStep: 2,
  });
  const { SMSSedningErrorBlocked, SMSSedningErrorSending } = ScreenErrorType;
  const kind = IsBlocked ? SMSSedningErrorBlocked : SMSSedningErrorSending;
  return to(ErrorScreen, {
    ScreenErrorTypeId: kind,
    ErrorType: kind,
    PhoneNumber,
    ...(IsBlocked ? { BlockedMinutes, ExceptionMessage: 'True' } : { ExceptionMessage: 'False' }),
  });
}

/** Reports a failed login to the back end, and throws the failure on, so that the shopper is told. */
export function reportLoginFailure(failure: Error): never {
  const { name, message } = failure;
  if (!(failure instanceof CommunicationException))
    background('VQM_Error', () => VQM_Error({ ModuleName: 'OnBoarding', Message: message, Details: name }));
  throw failure;
}
