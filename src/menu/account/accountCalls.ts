import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, required, text } from '../../runtime/values/fields.ts';

const flow = 'Zivrana/MenuScreens';

/** Ends the card and the account. That is done only if the answer has an `Error`, and it is empty. */
export const DeleteVQMCustomerAndVuzireeCustomer = serverCall(
  `${flow}/CancelKXCard/ActionDeleteVQMCustomerAndVuzireeCustomer`,
  { version: 'Ho6yLs2Ew8iQb4nVd1JrXg', outputs: { Error: required(text()) } },
);

export const GetTabaccoConsentEnabled = serverCall(`${flow}/TobaccoArea/DataActionGetTabaccoConsentEnabled`, {
  version: 'Cz9gPm5Dk3uTe7hWa0FoRQ',
  client: 'Zivrana',
  outputs: { IsTabaccoEnabled: boolean() },
});

export const SetTobaccoConsent = serverCall(`${flow}/TobaccoArea/ActionSetTobaccoConsent`, {
  version: 'Vb1xNj8Sr6lYi2qKf5MtZA',
  inputs: { Consent: boolean() },
});

/** Whether the customer can give the phone number at the till instead of the card. */
export const GetCustomerAuthorization = serverCall(
  `${flow}/PhoneNumberAuthorization/DataActionGetCustomerAuthorization`,
  { version: 'Gw4aUh0Xo9cBp3sLe6DyIw', client: 'Zivrana', outputs: { Out_IsAuthorization: boolean() } },
);

export const UpdatePhoneNumberPosAuthorization = serverCall(
  `${flow}/PhoneNumberAuthorization/ActionUpdatePhoneNumberPosAuthorization`,
  {
    version: 'Kt7rQv3Zn1jMf5gTc8HxWg',
    inputs: { IsAuthorization: boolean() },
    outputs: { Success: boolean(), Error: text() },
  },
);
