import { now } from '../../src/runtime/values/dateTime.ts';
import type { Locale } from '../../src/runtime/values/texts.ts';
import { NotSignedInException } from '../../src/runtime/work/exceptions.ts';
import { firstId, type Person, people, personOf, type SignInRoad } from '../people.ts';
import { remembered } from '../remembered.ts';
import { type Session, signedIn } from '../sessions.ts';
import { stores } from '../stores/stores.ts';
import { cardNumber } from './cardNumber.ts';

/** A customer as the back end remembers one: who it is, and what was chosen and agreed to. */
export interface Customer {
  id: number;
  phoneNumber: string;
  firstName: string;
  lastName?: string;
  dateOfBirth?: string;
  cardNumber: string;
  locale: Locale;
  /** 0 while none is chosen. */
  storeId: number;
  hasNewLegalDocuments: boolean;
  tobacco: 'none' | 'to ask' | 'agreed' | 'refused';
  /** Payments by phone are set up. */
  paysByPhone: boolean;
  /** The card's code pays too. */
  paysWithCard: boolean;
  /** The customer set payments up from the menu, not from the card. */
  startedFromMenu: boolean;
  /** What the customer has to answer during the sign-in. */
  answersFirst?: ('terms' | 'invitation')[] | undefined;
  updatedOn: string;
}

/** No id is given twice: data of a deleted customer must not become those of another one. */
const nextId = remembered('nextCustomerId', () => firstId + people.length);
const idOf = (number: string) => firstId + people.findIndex(({ phoneNumber }) => phoneNumber === number);

type Joining = Pick<
  Customer,
  'phoneNumber' | 'firstName' | 'lastName' | 'dateOfBirth' | 'locale' | 'storeId'
> & { cardNumber?: string };

const newcomer = (id: number, joining: Joining): Customer => ({
  id,
  hasNewLegalDocuments: false,
  tobacco: 'none',
  paysByPhone: false,
  paysWithCard: false,
  startedFromMenu: false,
  updatedOn: now(),
  ...joining,
  cardNumber: joining.cardNumber ?? cardNumber(id),
});

/** The city's first store; 0 for none. */
export const storeIn = (town: string) => stores.find(({ city }) => city === town)?.id ?? 0;

/** The roads of those who have an account, with what they answer first. */
const answersFirst: { [Road in SignInRoad]?: Customer['answersFirst'] } = {
  login: [],
  'terms to accept': ['terms'],
  'household to answer': ['invitation'],
};

const customer = ({ phoneNumber, firstName, locale, ...person }: Person): Customer => ({
  ...newcomer(idOf(phoneNumber), { phoneNumber, firstName, locale, storeId: storeIn(person.storeIn) }),
  hasNewLegalDocuments: person.hasNewLegalDocuments ?? false,
  tobacco: person.tobacco ?? 'none',
  paysByPhone: person.paysByPhone ?? false,
  paysWithCard: person.paysByPhone ?? false,
  answersFirst: answersFirst[person.road],
});

export const customers = remembered<Customer[]>('customers', () =>
  people.filter(({ road }) => road in answersFirst).map(customer),
);

export function addCustomer(joining: Joining): Customer {
  const added = newcomer(nextId.value++, joining);
  customers.value.push(added);
  return added;
}

export const findCustomer = (id: number) => customers.value.find((one) => one.id === id);
export const customerWithNumber = (phoneNumber: string) =>
  customers.value.find((one) => one.phoneNumber === phoneNumber);

/** The customer who is signed in on the phone that asks. */
export function customerOf(session: Session): Customer {
  const found = findCustomer(signedIn(session));
  if (!found) throw new NotSignedInException('the customer is gone');
  return found;
}

/** How many of the example offers and messages a customer gets. A new customer gets few. */
export const sharesOf = (customer: Customer) => {
  const { personalOffers = 5, messages = 1 } = personOf(customer) ?? {};
  return { personalOffers, messages };
};
