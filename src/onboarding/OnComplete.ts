/*
 * Ends the sign-in after the login and picks the screen that follows. The steps run in order: the
 * entry is saved before the activity steps are cleared, and the attempt is forgotten before the
 * navigation starts.
 */
import { Home2 } from '../home/screens.ts';
import { HomeSection } from '../model/HomeSection.ts';
import { tolerate } from '../runtime/failures.ts';
import { navigate } from '../runtime/navigation.ts';
import { ClearActivityStep, SaveActivity } from '../store/activity/AddActivity.ts';
import { TriggerOfflineDataSync } from '../sync/syncQueue.ts';
import { forgetAttempt } from './phone/signInAttempt.ts';
import { Tutorial } from './screens.ts';

const entry = {
  Type: 'offlineSynchronization',
  Message: 'OnComplete',
  Screen: 'Onboarding',
  Widget: 'Page',
  Action: 'OnComplete',
} as const;

/** Leaves no trail of the sign-in, and shows a new customer the tutorial, anybody else the welcome section. */
export async function OnComplete(IsFromRegistration: boolean, TutorialId: number): Promise<void> {
  await tolerate('SaveActivity', () => SaveActivity(entry));
  // Not awaited, so neither the clearing nor the navigation waits for the stores.
  TriggerOfflineDataSync('NearestStores');
  await tolerate('ClearActivityStep', ClearActivityStep);
  forgetAttempt();
  if (IsFromRegistration) await navigate(Tutorial, { IsOpenFromMenu: false, TutorialId });
  else await navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
}
