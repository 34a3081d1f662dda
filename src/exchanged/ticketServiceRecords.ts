/*
 * Declares the ticket statuses and the messages about tickets: lists and details, and requests
 * that create a ticket or add a comment. The three records that can carry pictures share one set
 * of attachment fields.
 */
import { boolean, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';
import { TicketsRec } from '../service/ticketRecords.ts';

// How the back end talks to the customer service's own system. The app never builds or reads one of these.

export const TicketStatus = { New: 1, InProgress: 2, Answered: 3, Closed: 4, Rejected: 5 } as const;
/**
 * Derived from the values of the object above, so it is 1 | 2 | 3 | 4 | 5 and follows any change
 * there. Without "as const" it would widen to number. Value and type share the name, so one import
 * serves both.
 */
export type TicketStatus = (typeof TicketStatus)[keyof typeof TicketStatus];

/** What a status is called there, in the app, and in the back office. */
export const TicketStatusesRec = record('TicketStatusesRec', {
  Id: integer<TicketStatus | 0>(),
  API: text(),
  CCIG_Status_PL: text(),
  CCIG_Status_ENG: text(),
  APP_Status_PL: text(),
  APP_Status_EN: text(),
  BOK_BO_Name: text(),
});

export const MobileTicketBeanRec = record('MobileTicketBeanRec', {
  ticket_id: integer(),
  created_at: text(),
  status: text(),
  user_id: text(),
  notification_type_id: integer(),
});

/**
 * Wraps the tickets in a field called item instead of being a bare list.
 */
export const MobileTicketBeanArrayRec = record('MobileTicketBeanArrayRec', {
  item: list(MobileTicketBeanRec),
});

export const MobileTicketDetailsBeanRec = record('MobileTicketDetailsBeanRec', {
  ticket_id: integer(),
  ticket_type_id: text(),
  notification_type_id: integer(),
  created_at: text(),
  status: text(),
  updated_at: text(),
  answer_to_customer: text(),
});

/** Pictures travel as text. */
const attachments = {
  attachment1_filename: text(),
  attachment1_binary: text(),
  attachment2_filename: text(),
  attachment2_binary: text(),
  attachment3_filename: text(),
  attachment3_binary: text(),
};

/**
 * The ticket is nested as a whole, while the attachments lie beside it at the top level. There is
 * room for three pictures, each with a file name and its content.
 */
export const CreateTicketRequestRec = record('CreateTicketRequestRec', {
  ticket: TicketsRec,
  user_id: text(),
  ...attachments,
});

export const CreateCommentRequestRec = record('CreateCommentRequestRec', {
  ticket_id: integer(),
  content: text(),
  created_at: text(),
  ...attachments,
});

/**
 * TicketId is a long integer here, whereas ticket_id in the records above is an integer, so the
 * two are not interchangeable by type.
 */
export const CommentChangeRec = record('CommentChangeRec', {
  TicketId: longInteger(),
  Comment: text(),
  ...attachments,
});

export const FormFieldsNameRec = record('FormFieldsNameRec', {
  Id: integer(),
  Name: text(),
  IsActive: boolean(),
});

/**
 * Both languages stand in one row as columns; another language would need another field.
 */
export const FormFieldsNamesTranslationRec = record('FormFieldsNamesTranslationRec', {
  Id: longInteger(),
  FormFieldsNameId: integer(),
  Name_En: text(),
  Name_PL: text(),
});
