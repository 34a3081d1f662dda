import type { LocalCustomerActivityType } from '../../model/events/LocalCustomerActivityType.ts';
import { table } from '../../runtime/database/table.ts';
import {
  boolean,
  dateTime,
  integer,
  longInteger,
  reference,
  rounded,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

const activityColumns = {
  Type: reference(text<LocalCustomerActivityType | ''>()),
  EventDateTime: dateTime(),
  MobileOperatingSystemId: reference(text()),
  DeviceId: text(),
  Platform: text(),
  UserAgent: text(),
  Message: text(),
  Data: text(),
  IsError: boolean(),
  /** The flow, the block and the handler that made the entry. */
  Screen: text(),
  Widget: text(),
  Action: text(),
  /** Milliseconds since 1970, and since the app's start. */
  Timestamp: longInteger(),
  TimeFromStart: rounded(5),
  ConnectionType: text(),
  AppVersion: text(),
  SourceCodeVersion: text(),
  /** The step of the sign-in; 0 for an entry that belongs to none. */
  ActivityStep: integer(),
  /** The same for all entries of one attempt to sign in. */
  OnBordingGuid: text(),
};

export const LocalCustomerActivityRec = record('LocalCustomerActivityRec', {
  Id: longInteger(),
  ...activityColumns,
});
export type LocalCustomerActivityRec = RecordOf<typeof LocalCustomerActivityRec>;

/**
 * The log of a sign-in, from the start of the app on. It never holds a code, a typed digit or a token, and has its
 * `DeviceId` only when it is sent.
 */
export const LocalCustomerActivity = table('LocalCustomerActivity', {
  physicalName: 'OSUSR_gum_LocalCustomerActivity',
  record: LocalCustomerActivityRec,
  belongsTo: 'customer',
});

/** An entry as the back end gets it. */
export const CustomerActivityLogRec = record('CustomerActivityLogRec', activityColumns);
export type CustomerActivityLogRec = RecordOf<typeof CustomerActivityLogRec>;
