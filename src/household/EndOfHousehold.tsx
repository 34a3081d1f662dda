/*
 * Draws a warning for a customer who hosts a household, and nothing for anyone else. As long as no
 * customer record is at hand, nothing is drawn either.
 */
import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { useData } from '../runtime/calls/useData.ts';
import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { end: 'Osoby, które zbierają z Tobą, stracą wspólną portmonetkę i będą zbierać osobno.' },
  'en-001': { end: 'Those who collect with you will lose the shared wallet, and will collect on their own.' },
});

/** Tells a host what else ends with the account. */
export function EndOfHousehold() {
  const customer = useData(GetLocalCustomer, { isOptional: true }).value;
  return customer?.IsHouseholdHost ? <p>{t.end}</p> : null;
}
