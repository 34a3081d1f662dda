import { HomeSection } from '../model/HomeSection.ts';
import { navigate } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import { Home2 } from '../screens/home.ts';

/** Leads to a section of the main screen. */
export const openSection = (ShowSectionNumber: HomeSection, ...transition: [Transition?]) =>
  navigate(Home2, { ShowSectionNumber }, ...transition);

/** Back to where the menu begins. */
export const openMore = (transition: Transition = 'SlideFromLeft') =>
  openSection(HomeSection.More, transition);
