import { ExtraDataElement } from '../../src/model/notifications/DefaultNotification.ts';
import { addSeconds, toDateTime } from '../../src/runtime/values/dateTime.ts';
import { dateTime, type Field, list, named, text } from '../../src/runtime/values/fields.ts';
import { type RecordOf, record } from '../../src/runtime/values/record.ts';

const beginning = '1970-01-01T00:00:00';

/** A time that arrives as the text of a number. */
const numberedTime = (toTime: (number: number) => string): Field<string> => ({
  ...dateTime(),
  parse: (value) => (Number.isFinite(Number(value)) ? toTime(Number(value)) : undefined),
});

/** A push message for the app alone: nothing of it shows. */
export const SilentNotification = record('SilentNotification', {
  MessageID: named('messageID', text()),
  /** How long it is worth something, counted from the beginning of 1970. */
  TimeToLive: named(
    'timeToLive',
    numberedTime((seconds) => addSeconds(beginning, Math.trunc(seconds))),
  ),
  ExtraDataList: named('extraDataList', list(ExtraDataElement)),
  Timestamp: named(
    'timeStamp',
    numberedTime((milliseconds) => toDateTime(new Date(milliseconds))),
  ),
});
export type SilentNotification = RecordOf<typeof SilentNotification>;
