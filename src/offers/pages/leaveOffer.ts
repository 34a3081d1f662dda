import { logPageView, logTap } from '../../common/analytics/logTap.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import type { Way } from '../../runtime/work/Way.ts';

/** The way back from an offer's page. */
export function leaveOffer(IsOpenFromHome: boolean): Way {
  logTap('Back');
  if (IsOpenFromHome) logPageView('Home');
  return back();
}
