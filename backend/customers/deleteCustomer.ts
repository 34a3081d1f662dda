import { languageOf } from '../../src/model/configuration/Language.ts';
import { leaveHouseholds } from '../household/memberships.ts';
import { inLanguage } from '../inLanguage.ts';
import type { Session } from '../sessions.ts';
import { customerOf, customers } from './customers.ts';

/** Deletes the customer who is signed in on the phone that asks, or gives the reason why not. */
export function deleteCustomer(session: Session): string {
  const { id, phoneNumber, locale, paysByPhone } = customerOf(session);
  if (paysByPhone)
    return inLanguage(languageOf(locale), [
      'Najpierw wyłącz płatności telefonem.',
      'Please switch off phone payments first.',
    ]);
  leaveHouseholds(phoneNumber);
  customers.value = customers.value.filter((one) => one.id !== id);
  session.userId = 0;
  return '';
}
