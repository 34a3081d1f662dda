import { AddActivity } from '../../phoneData/activity/AddActivity.ts';
import { yesOrNo } from '../../runtime/values/yesOrNo.ts';

const step = { Type: 'action', Screen: 'Onboarding', Widget: 'PhoneRegistrationMain' } as const;

/** The number stands in the log whole: customer service finds a caller's log by it. */
export const logPhoneTyped = (PhoneNumber: string, CountryCode: string) =>
  AddActivity({
    ...step,
    Message: 'Phone typed',
    Data: [
      `Phone number: ${PhoneNumber}`,
      'Phone number is valid: True',
      `Phone Country Code: ${CountryCode}`,
    ].join('\r\n'),
    Action: 'Registration_PhoneNumberEventPhoneNumberTyped',
    CurrentActivityStep: 1,
  });

export const logSendingError = (IsSendSms: boolean, IsBlocked: boolean, BlockedMinutes: number) =>
  AddActivity({
    ...step,
    Message: 'Send sms error',
    Data: [
      `Is Send SMS: ${yesOrNo(IsSendSms)}`,
      `Is Blocked: ${yesOrNo(IsBlocked)}`,
      `Blocked minutes: ${BlockedMinutes}`,
    ].join('\r\n'),
    IsError: true,
    Action: 'NextOnClick',
    CurrentActivityStep: 1,
  });
