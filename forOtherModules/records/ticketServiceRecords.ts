/*
 * Declares the records of customer service tickets: their statuses, the requests that create
 * tickets and comments, the answers about them, and the form's field names. The three attachment
 * slots are made by one function, so that requests and changes share the same six keys while each
 * decides whether they are required.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import {
  boolean,
  type Field,
  integer,
  list,
  longInteger,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';
import { file } from '../../src/service/photos/photoRecords.ts';
import { TicketsRec } from '../../src/service/ticketRecords.ts';

export const TicketStatus = { New: 1, InProgress: 2, Answered: 3, Closed: 4, Rejected: 5 } as const;
/**
 * The type shares its name with the constant and is the union 1 | 2 | 3 | 4 | 5. TicketStatusesRec
 * widens it with 0, which is none of the five statuses.
 */
export type TicketStatus = (typeof TicketStatus)[keyof typeof TicketStatus];

export const TicketStatusRec = record('TicketStatusRec', listRow);
export const ItemDeepnessRec = record('ItemDeepnessRec', listRow);
export const ItemsTypeRec = record('ItemsTypeRec', listRow);

/** What a status is called there, in the app, and in the back office. */
export const TicketStatusesRec = record('TicketStatusesRec', {
  Id: required(integer<TicketStatus | 0>()),
  API: required(text()),
  CCIG_Status_PL: text(),
  CCIG_Status_ENG: text(),
  APP_Status_PL: text(),
  APP_Status_EN: text(),
  BOK_BO_Name: text(),
});

export const MobileTicketBeanRec = record('MobileTicketBeanRec', {
  ticket_id: required(integer()),
  created_at: required(text()),
  status: required(text()),
  user_id: required(text()),
  notification_type_id: required(integer()),
});

/**
 * Wraps the list in an object whose field is called item, in the singular.
 */
export const MobileTicketBeanArrayRec = record('MobileTicketBeanArrayRec', {
  item: list(MobileTicketBeanRec),
});

/**
 * Here ticket_type_id is text while notification_type_id is an integer, so the two kinds of
 * identifier must not be treated alike.
 */
export const MobileTicketDetailsBeanRec = record('MobileTicketDetailsBeanRec', {
  ticket_id: required(integer()),
  ticket_type_id: required(text()),
  notification_type_id: required(integer()),
  created_at: required(text()),
  status: required(text()),
  updated_at: required(text()),
  answer_to_customer: required(text()),
});

/** Pictures travel as text. */
const attachments = (field: Field<string>) => ({
  attachment1_filename: field,
  attachment1_binary: field,
  attachment2_filename: field,
  attachment2_binary: field,
  attachment3_filename: field,
  attachment3_binary: field,
});

/**
 * One field definition serves six keys. It must not be a named() field, since the six would then
 * fall under one JSON name and records.test.ts would fail on the count.
 */
export const CreateTicketRequestRec = record('CreateTicketRequestRec', {
  ticket: TicketsRec,
  user_id: text(),
  ...attachments(text()),
});

/**
 * The attachments are marked required here, unlike in the ticket request above and the comment
 * change below.
 */
export const CreateCommentRequestRec = record('CreateCommentRequestRec', {
  ticket_id: required(integer()),
  content: required(text()),
  created_at: required(text()),
  ...attachments(required(text())),
});

export const CommentChangeRec = record('CommentChangeRec', {
  TicketId: longInteger(),
  Comment: text(),
  ...attachments(text()),
});

export const FormFieldsNameRec = record('FormFieldsNameRec', {
  Id: integer(),
  Name: text(),
  IsActive: boolean(),
});

export const FormFieldsNamesTranslationRec = record('FormFieldsNamesTranslationRec', {
  Id: required(longInteger()),
  FormFieldsNameId: integer(),
  Name_En: text(),
  Name_PL: text(),
});

export const StoreMenuStuctRec = record('StoreMenuStuctRec', { Code: text(), Name: text() });

/**
 * Wraps the photo fields one by one in required(), so their types still come from the photo
 * records. Its record name keeps the Rec, as the platform's record is called File.
 */
export const FileRec = record('FileRec', {
  FileName: required(file.FileName),
  MimeType: required(file.MimeType),
  FileSize: required(file.FileSize),
  BinaryFile: required(file.BinaryFile),
});
