import { HomeSection } from '../model/HomeSection.ts';
import { navigate } from '../runtime/navigation/navigation.ts';
import type { Transition } from '../runtime/navigation/transition.ts';
import { Home2 } from '../screens/home.ts';

/** Back to where the menu begins. */
export const openMore = (transition: Transition = 'SlideFromLeft') =>
  navigate(Home2, { ShowSectionNumber: HomeSection.More }, transition);

/** Where somebody goes whom the phone has just forgotten. */
export const openWelcome = () => navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
