import { type Customer, sharesOf } from '../customers/customers.ts';
import { remembered } from '../remembered.ts';

interface Profile {
  email: string;
  /** The customer can give the phone number at the till instead of the card. */
  isKnownAtTill: boolean;
}

const profiles = remembered<Record<number, Profile>>('profiles', () => ({}));

/** What only the menu's screens show of a customer. A new customer has little there. */
export function profileOf(customer: Customer): Profile {
  const isNewcomer = sharesOf(customer).messages < 5;
  profiles.value[customer.id] ??= {
    email: isNewcomer ? '' : `klient${customer.id}@example.com`,
    isKnownAtTill: !isNewcomer,
  };
  return profiles.value[customer.id] as Profile;
}
