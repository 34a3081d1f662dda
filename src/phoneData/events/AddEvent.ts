import { signedInUser } from '../../runtime/calls/session.ts';
import { noDateTime, now } from '../../runtime/values/dateTime.ts';
import { later } from '../../runtime/work/run.ts';
import { EventStructRec } from './EventStructRec.ts';
import { LocalCustomerEvent } from './LocalCustomerEvent.ts';
import { offerOfEvent } from './offerOfEvent.ts';

/** Queues an event for the back end. It returns at once, so that a tap does not wait for the database. */
export function AddEvent(event: Partial<EventStructRec>): void {
  const happened = EventStructRec(event);
  if (happened.EventDateTime === noDateTime) happened.EventDateTime = now();
  const UserId = signedInUser.peek();
  later('AddEvent', () => SaveEvent(happened, UserId));
}

async function SaveEvent(event: EventStructRec, UserId: number): Promise<void> {
  const { CustomerEventTypeId, Message, ItemIndex, ActionId, SPPId, SAPIndex, EventDateTime } = event;
  const own = { CustomerEventTypeId, Message, ItemIndex, ActionId, SPPId, SAPIndex, EventDateTime, UserId };
  await LocalCustomerEvent.create({ ...own, ...(await offerOfEvent(event)) });
}
