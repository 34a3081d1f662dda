import { Home2 } from '../../home/screens.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { navigate, type Transition } from '../../runtime/navigation.ts';
import { logPageView } from '../../shell/bars/logTap.ts';

/** To the menu from which the customer service is entered. */
export function backToMore(transition: Transition = 'SlideFromLeft'): Promise<void> {
  logPageView('More');
  return navigate(Home2, { ShowSectionNumber: HomeSection.More }, transition);
}
