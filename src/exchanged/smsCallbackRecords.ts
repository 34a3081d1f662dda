import { dateTime, integer, longInteger, text } from '../runtime/values/fields.ts';
import { record } from '../runtime/values/record.ts';

// Delivery reports of the SMS gateways, as the back end keeps them. The app never builds or reads one.

const report = {
  MsgId: text(),
  status: text(),
  status_name: text(),
  idx: text(),
  sent_at: text(),
  donedate: text(),
};
const receiver = { username: text(), points: text(), from: text(), to: text(), mcc: text(), mnc: text() };

/** A report with every value as it was received. */
export const SingleCallbackRec = record('SingleCallbackRec', { ...report, ...receiver });

export const SmsAPICallbackRec = record('SmsAPICallbackRec', {
  MsgId: text(),
  SmsProviderId: text(),
  status: integer(),
  status_name: text(),
  idx: text(),
  sent_at: integer(),
  donedate: integer(),
  ...receiver,
  sent_at_datetime: dateTime(),
  donedate_datetime: dateTime(),
});

export const SMSApiCallbackStatusRec = record('SMSApiCallbackStatusRec', {
  SmsStatusCode: integer(),
  SmsStatusName: text(),
});

export const StatusCounterRec = record('StatusCounterRec', { SmsStatus: text(), Count: longInteger() });

export const RedlinkAPICallbackRec = record('RedlinkAPICallbackRec', {
  ExternalId: text(),
  phoneNumber: text(),
  status: integer(),
  statusDesc: text(),
  statusTime: text(),
  webhookUrl: text(),
  statusTimeDateTime: dateTime(),
});
