import { drawScreen } from '../runtime/screen.ts';
import { OnBoarding } from './screens.ts';

drawScreen(OnBoarding, () => import('./OnBoarding.tsx').then((module) => module.OnBoarding));
