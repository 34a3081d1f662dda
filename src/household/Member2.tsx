import { FromatPhone } from '../common/phone/FromatPhone.ts';
import type { MemberRec } from '../model/customer/householdRecords.ts';

/** A person's name, if it is known, and phone number. */
export const Member2 = ({ Member }: { Member: Pick<MemberRec, 'Name' | 'PhoneNr'> }) => (
  <span class="grow stack tight">
    {Member.Name && <strong>{Member.Name}</strong>}
    <span>{FromatPhone(Member.PhoneNr)}</span>
  </span>
);
