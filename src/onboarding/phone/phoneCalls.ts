import type { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, decimal, integer, longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';
import type { MainFlow } from '../MainFlow.ts';

const path = 'VQM_Onboarding_MCW';

/** Sends a code by SMS, if the challenge is answered rightly. */
export const QIn2 = serverCall(`${path}/ActionQIn2`, {
  version: 'd4AMfUFu0xVY9Ou9uftAwT',
  inputs: {
    /** The phone number. */
    mI_: text(),
    /** The answer to the challenge. */
    Nung: decimal(),
    ChallengToken: text(),
    RecaToken: text(),
  },
  outputs: { ErrorMessage: text(), IsBlocked: boolean(), BlockedInMinutes: integer(), IsQIn: boolean() },
});

/** Checks the code that was typed. */
export const pIv = serverCall(`${path}/ActionpIv`, {
  version: '_UBt5vNqkC_kqeXB8VN9Nm',
  inputs: { PhoneNumber: text(), InsertedPinCode: text() },
  outputs: { ErrorMessage: text(), IsSMSSent: boolean(), IsBlocked: boolean(), BlockedInMinutes: integer() },
});

/** Whether a captcha is asked for. */
export const DataActionGetSiteProperty = serverCall(
  `${path}/PhoneNumberFlow/PhoneRegistrationMain/DataActionGetSiteProperty`,
  {
    outputs: { CheckboxSiteKey: text(), Enable: boolean(), ScoreThreshold: decimal() },
  },
);

/** The next step after an accepted code. */
export const CalculateNextStep = serverCall(
  `${path}/PhoneNumberFlow/PhoneRegistrationMain/ActionCalculateNextStep`,
  {
    inputs: { PhoneNumber: phoneNumber() },
    outputs: {
      NextStep: text<MainFlow | ''>(),
      CustomerId: longInteger(),
      DefaultStore: longInteger(),
      /** A household's invitation that waits for an answer. */
      HouseholdMemberId: longInteger(),
      ShowTerms: boolean(),
      CustomerExternalId: text(),
      ErrorTypeIdentifier: text(),
      ScreenErrorTypeId: text<ScreenErrorType | ''>(),
      ErrorMessage: text(),
    },
  },
);

export const GenerateJWT_Challenge = serverCall(
  `${path}/PhoneNumberFlow/PhoneRegistrationMain/ActionGenerateJWT_Challenge`,
  { version: '5b_cSssm6rgiSe66gW9+py', outputs: { Token: text() } },
);

/** For how many seconds a shopper waits for an SMS before another one can be asked for. */
export const DataActionGetTimeout = serverCall(
  `${path}/PhoneNumberFlow/Registration_VerifyCode/DataActionGetTimeout`,
  { outputs: { Timeout: integer() } },
);
