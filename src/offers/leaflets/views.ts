import { drawScreen } from '../../runtime/screen.ts';
import { LeafletDetails, LeafletSearch } from './screens.ts';

drawScreen(LeafletDetails, () => import('./LeafletDetails.tsx').then((module) => module.LeafletDetails));
drawScreen(LeafletSearch, () => import('./LeafletSearch.tsx').then((module) => module.LeafletSearch));
