import { table } from '../../runtime/database/table.ts';
import { longInteger, phoneNumber, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalHouseholdInvitationRec = record('LocalHouseholdInvitationRec', {
  Id: longInteger(),
  /** The membership that waits for the customer's answer. */
  HouseholdMemberId: longInteger(),
  HostCustomerId: longInteger(),
  MemberCustomerId: longInteger(),
  HostName: text(),
  HostPhoneNumber: phoneNumber(),
});
export type LocalHouseholdInvitationRec = RecordOf<typeof LocalHouseholdInvitationRec>;

/** The invitation to a household that the customer has not answered yet; no row when there is none. */
export const LocalHouseholdInvitation = table('LocalHouseholdInvitation', {
  physicalName: 'OSUSR_36c_LocalHouseholdInvitation',
  record: LocalHouseholdInvitationRec,
  belongsTo: 'customer',
});

export const LocalHouseholdInvitation_Set = (invitation: LocalHouseholdInvitationRec) =>
  LocalHouseholdInvitation.replaceAll([{ ...invitation, Id: 0 }]);
export const LocalHouseholdInvitation_Clear = () => LocalHouseholdInvitation.deleteAll();
