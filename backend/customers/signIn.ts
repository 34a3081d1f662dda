import { VQM_Login } from '../../src/onboarding/VQM_Login.ts';
import { UserException } from '../../src/runtime/exceptions.ts';
import { answer } from '../answer.ts';
import type { Session } from '../sessions.ts';
import { newCustomer } from './customerData.ts';
import { customerWithNumber } from './customers.ts';

/** From now on the phone may sign in with this number, as after the right code from an SMS. */
export function acceptCode(session: Session, phoneNumber: string): void {
  session.acceptedNumber = phoneNumber;
}

answer(VQM_Login, ({ PhoneNumber }, session) => {
  const customer = customerWithNumber(PhoneNumber);
  if (!customer || session.acceptedNumber !== PhoneNumber)
    throw new UserException('Zivrana.CustomerError', 'The code for this number was not accepted');
  session.userId = customer.id;
  delete session.acceptedNumber;
  return { NewCustomer: newCustomer(customer) };
});
