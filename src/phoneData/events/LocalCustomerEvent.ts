import type { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { table } from '../../runtime/database/table.ts';
import {
  boolean,
  date,
  dateTime,
  integer,
  longInteger,
  reference,
  text,
} from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

export const LocalCustomerEventRec = record('LocalCustomerEventRec', {
  Id: longInteger(),
  CustomerEventTypeId: reference(text<CustomerEventsType | ''>()),
  EventDateTime: dateTime(),
  IsSynchronized: boolean(),
  Message: text(),
  ScreenUrl: text(),
  ItemIndex: integer(),
  LeafletId: longInteger(),
  ActionId: longInteger(),
  SPPId: longInteger(),
  SAPIndex: text(),
  EAN: text(),
  StoryId: longInteger(),
  UserId: longInteger(),
  PromotionTagTopLine: text(),
  PromotionTagBottomLine: text(),
  PromotionType: text(),
  OfferIdExt: text(),
  OffersStartDate: date(),
  OffersEndDate: date(),
  LeafletWeekName: text(),
  LeafletName: text(),
  LeafletStartOn: date(),
  LeafletEndOn: date(),
  PromofileName: text(),
  ActionStartDate: date(),
  ActionEndDate: date(),
});
export type LocalCustomerEventRec = RecordOf<typeof LocalCustomerEventRec>;

/** The events that the back end does not have yet. They outlive a logout. */
export const LocalCustomerEvent = table('LocalCustomerEvent', {
  physicalName: 'OSUSR_gum_LocalCustomerEvent',
  record: LocalCustomerEventRec,
  belongsTo: 'phone',
});

/** Removes only these events, which the back end has taken. */
export const ClearSynchronizedEvents = (events: readonly LocalCustomerEventRec[]) =>
  LocalCustomerEvent.deleteEach(events.map(({ Id }) => Id));
