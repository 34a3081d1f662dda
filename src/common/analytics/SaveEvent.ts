import { AddEvent } from '../../phoneData/events/AddEvent.ts';
import type { EventStructRec } from '../../phoneData/events/EventStructRec.ts';
import { AddAnalyticsLog } from './AddAnalyticsLog.ts';
import type { AnalyticsEvents } from './AnalyticsEvents.ts';

/** Records what the shopper did, and reports an analytics event beside it when one is named. */
export function SaveEvent<Name extends keyof AnalyticsEvents>(
  EventStruct: Partial<EventStructRec>,
  ...analytics: [] | [AnalyticsEventName: Name, AnalyticsParam: AnalyticsEvents[Name]]
): void {
  AddEvent(EventStruct);
  if (analytics.length) AddAnalyticsLog(...analytics);
}
