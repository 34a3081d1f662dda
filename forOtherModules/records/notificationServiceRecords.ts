/*
 * Declares the record types for notifications: their content, manual and household sending,
 * batches, and files of recipients. Sending structures join a bare notification and its status,
 * which hold just ids, with full content records. Batch structures instead repeat the title and
 * body beside a list of user ids.
 */
import { listRow } from '../../src/model/commonRecords.ts';
import { single } from '../../src/model/wrapper.ts';
import {
  binary,
  boolean,
  integer,
  list,
  longInteger,
  phoneNumber,
  required,
  text,
} from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const NotificationRec = record('NotificationRec', { Id: longInteger() });
export const NotificationStatusRec = record('NotificationStatusRec', { Id: integer() });
export const UserRec = record('UserRec', { Id: integer() });

export const NotificationContentStrRec = record('NotificationContentStrRec', {
  Id: required(longInteger()),
  NotificationTypeId: longInteger(),
  LanguageId: integer(),
  MessagePreview: text(),
  Title: text(),
  TopImageUrl: text(),
  ImageS3Key: text(),
  MessageText: text(),
  LanguageLabel: text(),
  NotificationTypeLabel: text(),
  BO_Preview: text(),
});

/**
 * Push and in-app contents are separate lists of the same item type, which has a LanguageId.
 * Recipients are given by the id of a file, not listed here.
 */
export const Notification_ManualRec = record('Notification_ManualRec', {
  Notification: NotificationRec,
  Status: NotificationStatusRec,
  Push_NotificationContent: list(NotificationContentStrRec),
  InApp_NotificationContent: list(NotificationContentStrRec),
  UsersFileId: longInteger(),
  DeepLinkDestination: text(),
});

/**
 * Push_NotificationContent is a single record here but a list in Notification_ManualRec, so code
 * for one cannot read the other unchanged. The recipients are listed directly.
 */
export const Notification_PushHouseholdRec = record('Notification_PushHouseholdRec', {
  Notification: NotificationRec,
  Status: NotificationStatusRec,
  Push_NotificationContent: NotificationContentStrRec,
  UserList: list(UserRec),
});

export const NotificationDeepLinkRec = record('NotificationDeepLinkRec', {
  Id: required(longInteger()),
  NotificationId: longInteger(),
  DeepLinkDestination: text(),
});

export const PushDataRec = record('PushDataRec', { ContactId: integer(), SegmentName: text() });

export const NotificationsBatchPushSendRec = record('NotificationsBatchPushSendRec', {
  UserId: integer(),
  NotificationContentId: longInteger(),
});

export const IntegerList = list(integer());
/**
 * Spread into both batch types below, which differ in that NotificationsBatchSendContendRec also
 * has a NotificationContentId.
 */
const batch = { UserIdList: IntegerList, Title: text(), Body: text() };

export const NotificationsBatchStrInternalRec = record('NotificationsBatchStrInternalRec', {
  ...batch,
  ImageUrl: text(),
});

export const NotificationsBatchSendContendRec = record('NotificationsBatchSendContendRec', {
  ...batch,
  NotificationContentId: longInteger(),
  ImageUrl: text(),
});

/**
 * The two counts allow progress to be worked out: 50 processed of 200 total is a quarter. Check
 * for a total of 0 before dividing.
 */
export const NotificationUsersFileRec = record('NotificationUsersFileRec', {
  Id: required(longInteger()),
  File: binary(),
  TotalRows: integer(),
  ProcessedRows: integer(),
});

export const Import_NotificationUsersRec = record('Import_NotificationUsersRec', {
  PhoneNumber: phoneNumber(),
  UserGUID: text(),
});

export const ParallelPushStatusRec = record('ParallelPushStatusRec', listRow);
export const NotificationSourceRec = record('NotificationSourceRec', listRow);
/**
 * Id stands after the spread and so replaces one from listRow. It is a long integer, which matches
 * NotificationTypeId in NotificationContentStrRec.
 */
export const NotificationTypeRec = record('NotificationTypeRec', {
  ...listRow,
  Id: required(longInteger()),
  IsAutomatic: required(boolean()),
});
export const DeepLinkParameterTypeRec = single('DeepLinkParameterTypeRec', { Id: required(text()) });
