import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { previousScreen } from '../../runtime/navigation/navigation.ts';

/** The way back from an offer's page. */
export function leaveOffer(IsOpenFromHome: boolean): Promise<void> {
  logTap('Back');
  if (IsOpenFromHome) logPageView('Home');
  return previousScreen();
}
