import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, text } from '../../runtime/values/fields.ts';

const flow = 'Zivrana/MenuScreens';

/** Ends the card and the account, unless the answer has an `Error`. */
export const DeleteVQMCustomerAndVuzireeCustomer = serverCall(
  `${flow}/CancelKXCard/ActionDeleteVQMCustomerAndVuzireeCustomer`,
  { outputs: { Error: text() } },
);

export const GetTabaccoConsentEnabled = serverCall(`${flow}/TobaccoArea/DataActionGetTabaccoConsentEnabled`, {
  client: 'Zivrana',
  outputs: { IsTabaccoEnabled: boolean() },
});

export const SetTobaccoConsent = serverCall(`${flow}/TobaccoArea/ActionSetTobaccoConsent`, {
  inputs: { Consent: boolean() },
});

/** Whether the customer can give the phone number at the till instead of the card. */
export const GetCustomerAuthorization = serverCall(
  `${flow}/PhoneNumberAuthorization/DataActionGetCustomerAuthorization`,
  { client: 'Zivrana', outputs: { Out_IsAuthorization: boolean() } },
);

export const UpdatePhoneNumberPosAuthorization = serverCall(
  `${flow}/PhoneNumberAuthorization/ActionUpdatePhoneNumberPosAuthorization`,
  {
    inputs: { IsAuthorization: boolean() },
    outputs: { Success: boolean(), Error: text() },
  },
);
