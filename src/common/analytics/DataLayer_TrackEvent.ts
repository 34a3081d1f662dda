/** Tells the tag manager of an event, once its container is loaded. */
export function DataLayer_TrackEvent(EventName: string, EventProperties: Record<string, string> = {}): void {
  globalThis.dataLayer?.push({ event: EventName, ...EventProperties });
}
