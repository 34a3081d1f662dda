import type { Locale } from '../src/runtime/values/texts.ts';

/** What the sign-in does with a number. */
export type SignInRoad =
  /** Has an account. */
  | 'login'
  | 'new account'
  | 'card without account'
  | 'terms to accept'
  | 'household to answer'
  | 'blocked for 30 minutes'
  | 'no SMS'
  | 'blocked customer'
  | 'another error'
  | 'no answer in time'
  | 'text with [RC]'
  | 'text with [FCERR]';

/** An example to sign in as. Each number shows one situation; the rest of a person is the same for all. */
export interface Person {
  phoneNumber: string;
  firstName: string;
  /** What this number shows. */
  shows: string;
  road: SignInRoad;
  locale: Locale;
  /** The city of the chosen store; empty when none is chosen. */
  storeIn: string;
  personalOffers: number;
  messages: number;
  /** Left out when the person has never used the card. */
  daysSinceShopping?: number;
  /** The phone number of the household's host. */
  memberOf?: string;
  /** The phone number of a host whose invitation waits for an answer. */
  invitedBy?: string;
  hasNewLegalDocuments?: boolean;
  tobacco?: 'to ask' | 'agreed';
  paysByPhone?: boolean;
}

type Particulars = Partial<Person> & Pick<Person, 'shows'>;

/** A person with an account, as `particulars` make them. */
const person = (number: number, firstName: string, particulars: Particulars): Person => ({
  phoneNumber: `48500000${String(number).padStart(3, '0')}`,
  firstName,
  road: 'login',
  locale: 'pl-PL',
  storeIn: 'Warszawa',
  personalOffers: 38,
  messages: 50,
  daysSinceShopping: 1,
  ...particulars,
});

/** A person whose account, if there is one, is as good as new. */
const stranger = (number: number, road: SignInRoad, shows: string, particulars: Partial<Person> = {}) =>
  person(number, particulars.firstName ?? '', {
    road,
    shows,
    personalOffers: 5,
    messages: 1,
    daysSinceShopping: undefined,
    ...particulars,
  });

const host = '48500000003';

export const people: readonly Person[] = [
  person(1, 'Anna', { shows: 'everything there is: offers, messages, balances, a store' }),
  person(2, 'Marek', {
    shows: 'a newcomer with few offers and no receipts',
    storeIn: 'Gdańsk',
    personalOffers: 5,
    messages: 1,
    daysSinceShopping: undefined,
  }),
  person(3, 'Ewa', { shows: 'the host of a household', storeIn: 'Kraków' }),
  person(4, 'Piotr', { shows: 'a guest in Ewa’s household', storeIn: 'Kraków', memberOf: host }),
  person(5, 'Kasia', { shows: 'an invitation to Ewa’s household', storeIn: 'Tarnów', invitedBy: host }),
  person(6, 'Jan', { shows: 'new legal documents to accept', storeIn: 'Poznań', hasNewLegalDocuments: true }),
  person(7, 'Olga', { shows: 'the question about tobacco marketing', storeIn: 'Łódź', tobacco: 'to ask' }),
  person(8, 'Tomek', {
    shows: 'no store chosen yet, and only old receipts',
    storeIn: '',
    daysSinceShopping: 200,
  }),
  person(9, 'Emily', { shows: 'the app in English', storeIn: 'Wrocław', locale: 'en-001' }),
  person(10, 'Adam', {
    shows: 'payments by phone, and tobacco offers',
    storeIn: 'Lublin',
    paysByPhone: true,
    tobacco: 'agreed',
  }),
  stranger(101, 'new account', 'creating an account, as with any unknown number'),
  stranger(102, 'card without account', 'a card holder without an account', { firstName: 'Zofia' }),
  stranger(103, 'terms to accept', 'an account whose terms are to be accepted', {
    firstName: 'Paweł',
    hasNewLegalDocuments: true,
  }),
  stranger(104, 'household to answer', 'an account with an invitation to answer first', {
    firstName: 'Ola',
    invitedBy: host,
  }),
  stranger(105, 'blocked for 30 minutes', 'a number that is blocked for 30 minutes'),
  stranger(106, 'no SMS', 'an SMS that cannot be sent'),
  stranger(107, 'blocked customer', 'a blocked customer'),
  stranger(108, 'another error', 'another error after the code'),
  stranger(109, 'no answer in time', 'a back end that does not answer in time'),
  stranger(110, 'text with [RC]', 'a refusal marked [RC]'),
  stranger(111, 'text with [FCERR]', 'a refusal marked [FCERR]'),
];

/** The first person's id as a customer. The others follow. */
export const firstId = 1001;

/** The example behind a customer's id; undefined for a customer who has joined since. */
export const personOf = ({ id }: { id: number }): Person | undefined => people[id - firstId];
