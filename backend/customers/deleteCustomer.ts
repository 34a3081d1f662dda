import { languageOf } from '../../src/model/configuration/Language.ts';
import { leaveHouseholds } from '../household/memberships.ts';
import { inLanguage } from '../inLanguage.ts';
import { end, type Session } from '../sessions.ts';
import { addHolder } from './cardHolders.ts';
import { externalId } from './customerData.ts';
import { customerOf, customers } from './customers.ts';

/** Deletes the account of the customer who is signed in on the phone that asks, or gives the reason why not. */
export function deleteCustomer(session: Session, card: 'card stays' | 'card ends'): string {
  const customer = customerOf(session);
  const { id, phoneNumber, firstName, cardNumber, storeId, locale, paysByPhone } = customer;
  if (paysByPhone)
    return inLanguage(languageOf(locale), [
      'Najpierw wyłącz płatności telefonem.',
      'Please switch off phone payments first.',
    ]);
  leaveHouseholds(phoneNumber);
  customers.value = customers.value.filter((one) => one.id !== id);
  if (card === 'card stays')
    addHolder({ phoneNumber, firstName, cardNumber, storeId, externalId: externalId(customer) });
  end(session);
  return '';
}
