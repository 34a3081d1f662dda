import { languageOf } from '../../src/model/configuration/Language.ts';
import { VQM_Login } from '../../src/onboarding/login/VQM_Login.ts';
import { VQM_Error } from '../../src/onboarding/onBoardingCalls.ts';
import { UserException } from '../../src/runtime/work/exceptions.ts';
import { answer } from '../answer.ts';
import { newCustomer } from '../customers/customerData.ts';
import { customerWithNumber } from '../customers/customers.ts';
import { inLanguage } from '../inLanguage.ts';
import type { Session } from '../sessions.ts';
import { lifetime } from './codes.ts';

/** From now on the phone may sign in with this number, as after the right code from an SMS. */
export function acceptCode(session: Session, phoneNumber: string, code = ''): void {
  session.accepted = { phoneNumber, code, until: Date.now() + lifetime };
}

/** The number that the phone may sign in with; empty when there is none. */
export const acceptedNumber = ({ accepted }: Session): string =>
  accepted && Date.now() < accepted.until ? accepted.phoneNumber : '';

/** Refuses a phone that has not sent the right code for this number. */
export function needAcceptedCode(session: Session, phoneNumber: string): void {
  const customer = customerWithNumber(phoneNumber);
  // A customer who is signed in already tries again, because the first answer came too late.
  if (customer && session.userId === customer.id) return;
  if (acceptedNumber(session) !== phoneNumber)
    throw new UserException(
      'Zivrana.CustomerError',
      inLanguage(languageOf(customer?.locale ?? 'pl-PL'), [
        'Ten kod wygasł. Wyślij nowy kod.',
        'That code has expired. Please send a new one.',
      ]),
    );
}

answer(VQM_Login, ({ PhoneNumber }, session) => {
  needAcceptedCode(session, PhoneNumber);
  const customer = customerWithNumber(PhoneNumber);
  if (!customer) throw new UserException('Zivrana.CustomerError', 'Nobody has an account with this number');
  session.userId = customer.id;
  return { NewCustomer: newCustomer(customer) };
});

answer(VQM_Error, () => ({}));
