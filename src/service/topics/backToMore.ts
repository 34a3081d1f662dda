import { logPageView } from '../../common/analytics/logTap.ts';
import type { Transition } from '../../runtime/navigation/transition.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { toMore } from '../../shell/toSection.ts';

/** To the menu from which the customer service is entered. */
export function backToMore(transition: Transition = 'SlideFromLeft'): Way {
  logPageView('More');
  return toMore(transition);
}
