import { people } from '../backend/people.ts';
import { acceptCode } from '../backend/signIn/logIn.ts';
import { VQM_Login } from '../src/onboarding/login/VQM_Login.ts';
import { ownerOfData, userOfSession } from '../src/runtime/calls/session.ts';
import { phoneSession } from './startPhone.ts';

/** Signs a person of the examples in, as the last step of the sign-in does. */
export async function signIn(firstName = 'Anna') {
  const PhoneNumber = people.find((person) => person.firstName === firstName)?.phoneNumber ?? '';
  acceptCode(phoneSession(), PhoneNumber);
  const { NewCustomer } = await VQM_Login({ PhoneNumber, PinCode: '' });
  ownerOfData.value = userOfSession.peek();
  return NewCustomer;
}
