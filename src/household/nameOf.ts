import { FromatPhone } from '../common/phone/FromatPhone.ts';
import type { GuestRec } from '../model/customer/householdRecords.ts';

/** Somebody who has only been invited has no name here, but a phone number. */
export const nameOf = ({ Name, PhoneNr }: GuestRec): string => Name || FromatPhone(PhoneNr);
