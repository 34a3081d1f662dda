import { longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** An invitation to a household that waits for the customer's answer. Without a membership there is none. */
export const HouseholdInvitationRec = record('HouseholdInvitationRec', {
  HouseholdMemberId: longInteger(),
  HostCustomerId: longInteger(),
  MemberCustomerId: longInteger(),
  HostName: text(),
  HostPhoneNumber: phoneNumber(),
});
export type HouseholdInvitationRec = RecordOf<typeof HouseholdInvitationRec>;
