/*
 * Declares the shapes of household notifications and of schedules as records of typed fields. The
 * detail and content records point to their notification by HouseholdNotificationId, and nothing
 * here checks that it exists.
 */
import { listRow } from '../model/commonRecords.ts';
import { wrapper } from '../model/wrapper.ts';
import { boolean, dateTime, integer, list, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// What the back office plans and writes. The app never builds or reads one.

export const HouseholdNotificationRec = record('HouseholdNotificationRec', listRow);

export const HouseholdNotificationDetailRec = record('HouseholdNotificationDetailRec', {
  HouseholdNotificationId: integer(),
  UpdatedOn: dateTime(),
  UpdatedBy: integer(),
});

/**
 * Its own Id is a long integer, while the notification it belongs to is named by an integer.
 */
export const HouseholdNotificationContentRec = record('HouseholdNotificationContentRec', {
  Id: longInteger(),
  HouseholdNotificationId: integer(),
  LanguageId: integer(),
  Description: text(),
  Placeholder: text(),
  Header: text(),
});

export const SchedulerTypeRec = record('SchedulerTypeRec', {
  Id: text(),
  Label: text(),
  Order: integer(),
  Is_Active: boolean(),
});

export const SchedulerRec = record('SchedulerRec', { Id: longInteger() });

export const SchedulerContentRec = record('SchedulerContentRec', { Id: longInteger() });

/**
 * Must stay below the two records it uses, as they are read while this line runs. Scheduler is
 * held directly, but each content goes through a wrapper.
 */
export const SchedulerItemSaveStrRec = record('SchedulerItemSaveStrRec', {
  Scheduler: SchedulerRec,
  SchedulerContent: list(wrapper('SchedulerContent', SchedulerContentRec)),
});
