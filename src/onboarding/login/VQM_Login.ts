import { LocalCustomerRec } from '../../phoneData/customer/LocalCustomer.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { phoneNumber, required, text } from '../../runtime/values/fields.ts';

/** Signs the customer in with a number whose code was accepted. */
export const VQM_Login = serverCall('Zivrana/RegistrationFlow/OnBoarding/ActionVQM_Login', {
  version: 'TQeVGwo_1deHWVRFvy+xdg',
  inputs: { PinCode: text(), PhoneNumber: phoneNumber() },
  outputs: { NewCustomer: required(LocalCustomerRec) },
  session: 'begins',
});
