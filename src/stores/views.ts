import { drawScreen } from '../runtime/screen.ts';
import { StoreMap } from './screens.ts';

drawScreen(StoreMap, () => import('./StoreMap.tsx').then((module) => module.StoreMap));
