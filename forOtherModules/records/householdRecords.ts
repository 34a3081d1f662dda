/*
 * Declares the record types of a household: its dictionaries, the host, members and guests. A
 * member entry links two customers by their numeric ids, whereas HouseholdDtoRec gives the host's
 * id and card number as text beside two membership flags.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { boolean, dateTime, longInteger, phoneNumber, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const HouseholdMemberTypeRec = record('HouseholdMemberTypeRec', listRow);
export const HouseholdMemberStatusRec = record('HouseholdMemberStatusRec', listRow);
export const HouseholdNotificationMessageRec = record('HouseholdNotificationMessageRec', listRow);

export const HouseholdHostDetailsRec = record('HouseholdHostDetailsRec', {
  CustomerId: longInteger(),
  ExternalId: text(),
  CardNumber: text(),
  Phone: phoneNumber(),
  FirstName: text(),
  LastName: text(),
});

export const HouseholdDtoRec = record('HouseholdDtoRec', {
  IsMember: boolean(),
  IsHost: boolean(),
  HouseholdHostId: text(),
  HouseholdHostCardNo: text(),
});

/**
 * Two record types are built from this one object, so they have the same fields but separate
 * names. A change here affects both.
 */
const member = {
  Id: longInteger(),
  HostCustomerId: longInteger(),
  MemberCustomerId: longInteger(),
  InvitedOn: dateTime(),
};
export const HouseholdMemberRec = record('HouseholdMemberRec', member);
export const HouseholdMember2Rec = record('HouseholdMember2Rec', member);
export const HouseholdGuestRec = record('HouseholdGuestRec', {
  Id: longInteger(),
  Name: text(),
  PhoneNumber: phoneNumber(),
});
