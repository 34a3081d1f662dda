import { useSignalEffect } from '@preact/signals';
import { logTap } from '../../common/analytics/logTap.ts';
import { endRefusal } from '../../menu/account/tobaccoConsent.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { lockTextSize } from '../../platform/display/textSize.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { background } from '../../runtime/work/run.ts';
import { useWork } from '../../runtime/work/useWork.ts';
import { ApplicationIsOutdated } from '../../screens/shell.ts';
import { InitializateLocation } from './InitializateLocation.ts';

/** What happens when the main screen opens, beside its first section. */
export function useStart(): void {
  // The back end may say so while the main screen is on show.
  useSignalEffect(() => {
    if (Zivrana.ApplicationIsOutdated.value) background('hold up', () => to(ApplicationIsOutdated));
  });
  useWork('OnReady', async (left) => {
    if (Zivrana.ApplicationIsOutdated.peek()) return;
    background('tobacco consent', endRefusal);
    await lockTextSize();
    await InitializateLocation(left);
    if (Zivrana.Segmentation_Tabacco.peek()) logTap('TobaccoPopup');
  });
}
