/*
 * Ties Home2 to a loader that imports its module on demand.
 */
import { drawScreen } from '../runtime/screen.ts';
import { Home2 } from './screens.ts';

drawScreen(Home2, () => import('./Home2.tsx').then((module) => module.Home2));
