import { HomeSection } from '../model/HomeSection.ts';
import { to } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import { Home2 } from '../screens/home.ts';

/** Leads to a section of the main screen. */
export const toSection = (ShowSectionNumber: HomeSection, ...transition: [Transition?]) =>
  to(Home2, { ShowSectionNumber }, ...transition);

/** Back to where the menu begins. */
export const toMore = (transition: Transition = 'SlideFromLeft') => toSection(HomeSection.More, transition);
