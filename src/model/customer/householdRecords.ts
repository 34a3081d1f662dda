import { boolean, longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** What a customer is in a household. */
export const HouseholdMemberType = { host: 1, member: 2, singleCustomer: 3 } as const;
export type HouseholdMemberType = (typeof HouseholdMemberType)[keyof typeof HouseholdMemberType];

/** A person on the host's list: invited, and a member once the invitation is accepted. */
export const GuestRec = record('GuestRec', {
  HouseholdMemberId: longInteger(),
  CustomerId: longInteger(),
  Name: text(),
  PhoneNr: phoneNumber(),
  IsMember: boolean(),
});
export type GuestRec = RecordOf<typeof GuestRec>;

/** A person on a member's list. The host stands there too. */
export const MemberRec = record('MemberRec', {
  HouseholdMemberId: longInteger(),
  CustomerId: longInteger(),
  Name: text(),
  PhoneNr: phoneNumber(),
  IsHost: boolean(),
});
export type MemberRec = RecordOf<typeof MemberRec>;
