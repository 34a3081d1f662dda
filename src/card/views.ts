import { drawScreen } from '../runtime/screen.ts';
import { VirtualizationCardOffline } from './screens.ts';

drawScreen(VirtualizationCardOffline, () =>
  import('./VirtualizationCardOffline.tsx').then((module) => module.VirtualizationCardOffline),
);
