import { boolean, date, dateTime, integer, longInteger, required, text } from '../runtime/values/fields.ts';
import { type RecordOf, record } from '../runtime/values/record.ts';

export const PreferredFormContact = { Email: 1, Phone: 2 } as const;
export type PreferredFormContact = (typeof PreferredFormContact)[keyof typeof PreferredFormContact];

/** What a customer has written to the customer service, and what has become of it. */
export const TicketsRec = record('TicketsRec', {
  Id: longInteger(),
  /** Its number in the customer service's own system. */
  CCIG_ID: text(),
  /** The topic, with its names. */
  ItemsId: longInteger(),
  ItemsName_PL: text(),
  ItemsName_EN: text(),
  CreatedDateTime: dateTime(),
  Status_PL: text(),
  Status_EN: text(),

  // What the form asks for.
  WhyamIcontactingBOK: text(),
  Reporttype: text(),
  StoreCode: text(),
  TicketNumber: text(),
  CashRegisterNumber: text(),
  Date: date(),
  Whenthestorewasvisited: dateTime(),
  Exactnameoftheproduct: text(),
  Expirationdate: date(),
  Batchnumber: text(),
  Manufacturer_sname: text(),
  Bracodefromthepackaging: text(),
  Dateoforder: date(),
  Finenumber: text(),
  Carregistrationnumber: text(),
  TransactionNumber: text(),
  Content: text(),
  CustomerName: text(),
  KXcardNumber: text(),
  EmailAddress: text(),
  PhoneNumber: text(),
  CustommerApp: text(),
  PreferredFormContactId: integer<PreferredFormContact | 0>(),
  Consenttoecode: boolean(),
  KnowsPrivacyPolicy: boolean(),
});
export type TicketsRec = RecordOf<typeof TicketsRec>;

/** Whether nothing was entered there. */
export const isEmpty = (ticket: TicketsRec, name: keyof TicketsRec) =>
  ticket[name] === TicketsRec.fields[name].initial();

/** A message of a ticket's conversation. */
export const TicketCommentsRec = record('TicketCommentsRec', {
  Id: required(longInteger()),
  Ticket_ID: longInteger(),
  CCID_ID: text(),
  CCIG_CommentId: integer(),
  Message: text(),
  /** Written by the customer, not by the customer service. */
  IsClient: boolean(),
  CreatedDateTime: dateTime(),
  Errors: text(),
});
export type TicketCommentsRec = RecordOf<typeof TicketCommentsRec>;
