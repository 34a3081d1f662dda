import { logPageView } from '../common/analytics/logTap.ts';
import { back } from '../runtime/navigation/navigation.ts';

/** Back to the home section, from a page that was opened there. */
export const goHome = () => {
  logPageView('Home');
  return back();
};
