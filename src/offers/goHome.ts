import { previousScreen } from '../runtime/navigation.ts';
import { logPageView } from '../shell/bars/logTap.ts';

/** Back to the home section, from a page that was opened there. */
export const goHome = () => {
  logPageView('Home');
  previousScreen();
};
