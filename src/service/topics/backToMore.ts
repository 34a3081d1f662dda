import { logPageView } from '../../common/analytics/logTap.ts';
import type { Transition } from '../../runtime/navigation/transition.ts';
import { openMore } from '../../shell/openSections.ts';

/** To the menu from which the customer service is entered. */
export function backToMore(transition: Transition = 'SlideFromLeft'): Promise<void> {
  logPageView('More');
  return openMore(transition);
}
