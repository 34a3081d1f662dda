import { HomeSection } from '../../model/HomeSection.ts';
import { isOpenElsewhere } from '../../platform/sqlDatabase/openSqlDatabase.ts';
import { isSignedIn, sessionIsOpening } from '../../runtime/calls/session.ts';
import { currentPlace } from '../../runtime/navigation/navigation.ts';
import { followOtherWindow } from '../../runtime/values/clientVariables.ts';
import { forShopper } from '../../runtime/work/run.ts';
import { toSection } from '../toSection.ts';

/** Goes on in this window when another one is closed, with the customer who was signed in there last. */
export async function takeOver(): Promise<void> {
  // A log-out there has to take the card away here too.
  followOtherWindow();
  addEventListener('storage', followOtherWindow);
  await sessionIsOpening();
  removeEventListener('storage', followOtherWindow);
  const isForCustomers = currentPlace.peek()?.screen.isPublic === false;
  // No movement: it would wait for a screen that is not drawn before this ends.
  if (isForCustomers && !isSignedIn()) await forShopper(() => toSection(HomeSection.Welcome, 'None'));
  isOpenElsewhere.value = false;
}
