import { openMore } from '../../menu/openSections.ts';
import type { Transition } from '../../runtime/navigation.ts';
import { logPageView } from '../../shell/bars/logTap.ts';

/** To the menu from which the customer service is entered. */
export function backToMore(transition: Transition = 'SlideFromLeft'): Promise<void> {
  logPageView('More');
  return openMore(transition);
}
