import { Zivrana } from '../../phoneData/Zivrana.ts';
import { currentPlace, to } from '../../runtime/navigation/navigation.ts';
import type { Screen } from '../../runtime/navigation/screen.ts';
import { Way } from '../../runtime/work/Way.ts';
import { ApplicationIsOutdated, TechnicalBreakScreen } from '../../screens/shell.ts';

/** Decides when the way is taken: the notice may lie below the card by then, and come back when that is closed. */
const toNotice = (notice: Screen<Record<never, never>>, isSeenTo: (shown: Screen) => boolean) =>
  new Way(notice.name, () => {
    const shown = currentPlace.peek()?.screen;
    return shown && (shown.name === notice.name || isSeenTo(shown)) ? undefined : to(notice);
  });

export const toBreak = () => toNotice(TechnicalBreakScreen, () => !Zivrana.MaintenancePage.peek());

/** Every way to the main screen leads to this notice by itself. */
export const toOutdated = () => toNotice(ApplicationIsOutdated, ({ isRoot }) => isRoot);
