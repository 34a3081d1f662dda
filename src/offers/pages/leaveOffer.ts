import { previousScreen } from '../../runtime/navigation.ts';
import { logPageView, logTap } from '../../shell/bars/logTap.ts';

/** The way back from an offer's page. */
export function leaveOffer(IsOpenFromHome: boolean): void {
  logTap('Back');
  if (IsOpenFromHome) logPageView('Home');
  previousScreen();
}
