import { GetLocalCustomer } from '../phoneData/customer/LocalCustomer.ts';
import { useData } from '../runtime/calls/useData.ts';
import { texts } from '../runtime/values/texts.ts';

const t = texts({
  'pl-PL': { end: 'Zakończy się też Twoje gospodarstwo, a bliscy stracą wspólną portmonetkę.' },
  'en-001': { end: 'Your household will end too, and its members will lose the shared wallet.' },
});

/** Tells a host what else ends with the account. */
export function EndOfHousehold() {
  const customer = useData(GetLocalCustomer, { isOptional: true }).value;
  return customer?.IsHouseholdHost ? <p>{t.end}</p> : null;
}
