/*
 * Ties two card screens to their components, each imported only when its loader runs, not together
 * with this module.
 */
import { drawScreen } from '../runtime/screen.ts';
import { VirtualizationCardOffline, WalletDetailsScreen } from './screens.ts';

drawScreen(VirtualizationCardOffline, () =>
  import('./VirtualizationCardOffline.tsx').then((module) => module.VirtualizationCardOffline),
);
drawScreen(WalletDetailsScreen, () =>
  import('./wallet/WalletDetailsScreen.tsx').then((module) => module.WalletDetailsScreen),
);
