/*
 * Runs once when the main screen mounts. An outdated app is sent to its own screen and nothing
 * else starts. Otherwise one background job locks the text size, sets up the location and then may
 * save an event, each step waiting for the one before.
 */
import { useEffect } from 'preact/hooks';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../model/CustomerEventsType.ts';
import { Zivrana } from '../../model/Zivrana.ts';
import { lockTextSize } from '../../platform/textSize.ts';
import { background } from '../../runtime/failures.ts';
import { navigate } from '../../runtime/navigation.ts';
import { ApplicationIsOutdated } from '../../shell/screens.ts';
import { InitializateLocation } from './InitializateLocation.ts';

/** What the main screen sees to when it opens, beside its first section. */
export function useStart(): void {
  useEffect(() => {
    if (Zivrana.ApplicationIsOutdated.peek()) {
      void navigate(ApplicationIsOutdated);
      return;
    }
    const left = new AbortController();
    background('OnReady', async () => {
      await lockTextSize();
      await InitializateLocation(left.signal);
      if (Zivrana.Segmentation_Tabacco.peek())
        SaveEvent({ CustomerEventTypeId: CustomerEventsType.userclicked, Message: 'TobaccoPopup' });
    });
    // Leaving the screen aborts the signal, which only the location step receives.
    return () => left.abort();
  }, []);
}
