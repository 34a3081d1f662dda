import { tellTagManager } from '../../platform/reports/tagManager.ts';

/** Tells the tag manager of an event, once its container is loaded. */
export function DataLayer_TrackEvent(EventName: string, EventProperties: Record<string, string> = {}): void {
  tellTagManager({ event: EventName, ...EventProperties });
}
