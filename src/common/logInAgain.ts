import { to } from '../runtime/navigation/navigation.ts';
import type { Way } from '../runtime/work/Way.ts';
import { OnBoarding } from '../screens/onboarding.ts';
import { logTap } from './analytics/logTap.ts';

/** Does not log out: the card and all drafts stay until it is known who signs in. */
export function logInAgain(): Way {
  logTap('Force to Relogin');
  return to(OnBoarding);
}
