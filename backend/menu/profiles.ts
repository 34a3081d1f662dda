import { type Customer, sharesOf } from '../customers/customers.ts';
import { remembered } from '../remembered.ts';

interface Profile {
  email: string;
  /** The phone number stands in for the card at the till. */
  isKnownAtTill: boolean;
}

const profiles = remembered<Record<number, Profile>>('profiles', () => ({}));

/** What only the screens behind the menu know of a customer. Whoever has just joined has little there. */
export function profileOf(customer: Customer): Profile {
  const isNewcomer = sharesOf(customer).messages < 5;
  profiles.value[customer.id] ??= {
    email: isNewcomer ? '' : `klient${customer.id}@example.com`,
    isKnownAtTill: !isNewcomer,
  };
  return profiles.value[customer.id] as Profile;
}
