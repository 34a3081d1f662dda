import { HomeSection } from '../../model/HomeSection.ts';
import { ClearActivityStep, SaveActivity } from '../../phoneData/activity/AddActivity.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { Tutorial } from '../../screens/onboarding.ts';
import { toSection } from '../../shell/toSection.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { forgetAttempt } from '../phone/signInAttempt.ts';
import { SetShowConfirmationStore } from '../ShowConfirmationStore.ts';

const place = { Screen: 'Onboarding', Widget: 'Page', Action: 'OnComplete' } as const;

/** Ends when these entries and all before them are stored: one that came later would stay. */
async function endLog(IsFromRegistration: boolean): Promise<void> {
  // The entries before are begun in their own turns.
  await new Promise((resolve) => setTimeout(resolve));
  await SaveActivity({ ...place, Type: 'offlineSynchronization', Message: 'OnComplete' });
  if (IsFromRegistration)
    await SaveActivity({ ...place, Type: 'goTo', Message: 'Go to Tutorial', CurrentActivityStep: 14 });
  await ClearActivityStep();
}

/** Leaves no trail of the sign-in, and shows a new customer the tutorial, anybody else the welcome section. */
export async function OnComplete(IsFromRegistration: boolean, TutorialId: number): Promise<Way> {
  // Whoever has just chosen a store need not confirm it.
  if (IsFromRegistration) SetShowConfirmationStore(false);
  TriggerOfflineDataSync('NearestStores');
  await tolerate('endLog', () => endLog(IsFromRegistration));
  forgetAttempt();
  return IsFromRegistration
    ? to(Tutorial, { IsOpenFromMenu: false, TutorialId })
    : toSection(HomeSection.Welcome);
}
