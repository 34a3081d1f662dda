/*
 * Declares the records for traced customer events and for delivery reports of text messages.
 * Events extend the phone's event fields with a user, and the reports exist both as received text
 * and with typed values.
 */
import { single } from '../../src/model/wrapper.ts';
import { EventStructRec as PhonesEventStructRec } from '../../src/phoneData/events/EventStructRec.ts';
import { dateTime, integer, longInteger, required, text } from '../../src/runtime/values/fields.ts';
import { record } from '../../src/runtime/values/record.ts';

export const CustomerEventsTypeRec = single('CustomerEventsTypeRec', { Id: required(text()) });
export const CustomerEventOfferTypeRec = single('CustomerEventOfferTypeRec', { Id: required(text()) });
export const LocalCustomerActivityTypeRec = single('LocalCustomerActivityTypeRec', { Id: required(text()) });

/**
 * The phone's fields are spread last, so a UserId among them would replace the integer given here.
 */
const event = { UserId: integer(), ...PhonesEventStructRec.fields };
export const EventStructRec = record('VQM_Trace_Events_CS.EventStructRec', event);
export const BulkInsert_TraceEvents_EXTRec = record('BulkInsert_TraceEvents_EXTRec', event);

/**
 * These stay texts in both forms of the SMS report, which is why the two can share them.
 */
const receiver = {
  username: required(text()),
  points: required(text()),
  from: required(text()),
  to: required(text()),
  mcc: required(text()),
  mnc: required(text()),
};

/**
 * The typed form of the report: a status of '7' in SingleCallbackRec is the integer 7 here. The
 * two date-time fields stand beside the integers sent_at and donedate, and just the one for
 * donedate is required.
 */
export const SmsAPICallbackRec = record('SmsAPICallbackRec', {
  MsgId: required(text()),
  SmsProviderId: text(),
  status: required(integer()),
  status_name: required(text()),
  idx: text(),
  sent_at: required(integer()),
  donedate: required(integer()),
  ...receiver,
  sent_at_datetime: dateTime(),
  donedate_datetime: required(dateTime()),
});

/** The same report with every value as it was received. */
export const SingleCallbackRec = record('SingleCallbackRec', {
  MsgId: required(text()),
  status: required(text()),
  status_name: required(text()),
  idx: text(),
  sent_at: required(text()),
  donedate: required(text()),
  ...receiver,
});

export const SMSApiCallbackStatusRec = record('SMSApiCallbackStatusRec', {
  SmsStatusCode: integer(),
  SmsStatusName: text(),
});

export const StatusCounterRec = record('StatusCounterRec', { SmsStatus: text(), Count: longInteger() });

/**
 * statusTime keeps the time as text and is required. Its date-time counterpart is not, so a reader
 * cannot count on statusTimeDateTime being filled.
 */
export const RedlinkAPICallbackRec = record('RedlinkAPICallbackRec', {
  ExternalId: required(text()),
  phoneNumber: required(text()),
  status: required(integer()),
  statusDesc: required(text()),
  statusTime: required(text()),
  webhookUrl: text(),
  statusTimeDateTime: dateTime(),
});
