import type { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import type { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { dateTime, integer, longInteger, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** What the shopper did, as a screen describes it. */
export const EventStructRec = record('EventStructRec', {
  CustomerEventTypeId: text<CustomerEventsType | ''>(),
  Message: text(),
  /** The id of what was acted on. */
  ItemIndex: integer(),
  ActionId: longInteger(),
  SPPId: longInteger(),
  SAPIndex: text(),
  EventDateTime: dateTime(),
  /** The list in which `SPPId` and `ActionId` are found. */
  CustomerEventOfferType: text<CustomerEventOfferType | ''>(),
});
export type EventStructRec = RecordOf<typeof EventStructRec>;
