import { logPageView } from '../common/analytics/logTap.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { upTo } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import type { Way } from '../runtime/work/Way.ts';
import { Help } from '../screens/menu.ts';
import { toSection } from './toSection.ts';

/** Leads back to where the screen was opened: a section of the main screen, whose visit is reported, or the help. */
export function wayBackTo(
  destination: 'Home' | 'More' | 'Help',
  transition: Transition = 'SlideFromLeft',
): Way {
  if (destination === 'Help') return upTo(Help);
  logPageView(destination);
  return toSection(HomeSection[destination], transition);
}
