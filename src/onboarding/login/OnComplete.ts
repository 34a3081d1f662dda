import { HomeSection } from '../../model/HomeSection.ts';
import { ClearActivityStep, SaveActivity } from '../../phoneData/activity/AddActivity.ts';
import { keepFiles } from '../../platform/files/keepFiles.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { background, tolerate } from '../../runtime/work/run.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { Tutorial } from '../../screens/onboarding.ts';
import { toSection } from '../../shell/toSection.ts';
import { TriggerOfflineDataSync } from '../../sync/queue/syncQueue.ts';
import { forgetAttempt } from '../phone/signInAttempt.ts';
import { SetShowConfirmationStore } from '../ShowConfirmationStore.ts';

const place = { Screen: 'Onboarding', Widget: 'Page', Action: 'OnComplete' } as const;

/** Clears the activity log, after its last entries are stored: an entry that was stored later would stay. */
async function endLog(IsFromRegistration: boolean): Promise<void> {
  // Lets the entries begin that were logged just before.
  await new Promise((resolve) => setTimeout(resolve));
  await SaveActivity({ ...place, Type: 'offlineSynchronization', Message: 'OnComplete' });
  if (IsFromRegistration)
    await SaveActivity({ ...place, Type: 'goTo', Message: 'Go to Tutorial', CurrentActivityStep: 14 });
  await ClearActivityStep();
}

/** Clears the traces of the sign-in. A new customer goes on to the tutorial, others to the welcome section. */
export async function OnComplete(IsFromRegistration: boolean, TutorialId: number): Promise<Way> {
  // A new customer has just chosen the store, and need not confirm it.
  if (IsFromRegistration) SetShowConfirmationStore(false);
  TriggerOfflineDataSync('NearestStores');
  background('keep files', keepFiles);
  await tolerate('endLog', () => endLog(IsFromRegistration));
  forgetAttempt();
  return IsFromRegistration
    ? to(Tutorial, { IsOpenFromMenu: false, TutorialId })
    : toSection(HomeSection.Welcome);
}
