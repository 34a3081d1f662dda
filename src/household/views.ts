import { drawScreen } from '../runtime/screen.ts';
import { Household } from './screens.ts';

drawScreen(Household, () => import('./Household.tsx').then((module) => module.Household));
