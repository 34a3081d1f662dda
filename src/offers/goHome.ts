import { logPageView } from '../common/analytics/logTap.ts';
import { previousScreen } from '../runtime/navigation/navigation.ts';

/** Back to the home section, from a page that was opened there. */
export const goHome = () => {
  logPageView('Home');
  return previousScreen();
};
