import { analyticsCollector } from '../../platform/reports/analyticsCollector.ts';
import { background } from '../../runtime/work/run.ts';
import type { AnalyticsEvents } from './AnalyticsEvents.ts';
import { DataLayer_TrackEvent } from './DataLayer_TrackEvent.ts';

/** Reports an event to the analytics collector and the tag manager, where the phone has them. */
export function AddAnalyticsLog<Name extends keyof AnalyticsEvents>(
  EventName: Name,
  Parameters: AnalyticsEvents[Name],
): void {
  const parameters = { ...Parameters };
  background('AddAnalyticsLog', async () => {
    DataLayer_TrackEvent(EventName, parameters);
    const collector = await analyticsCollector();
    await collector?.logEvent(EventName, parameters);
  });
}
