import { WalletDetailsScreen } from '../card/screens.ts';
import { navigate, openAddress } from '../runtime/navigation.ts';

// The ways back into other modules.

export const openHelp = () => openAddress('/Zivrana/Help', 'SlideFromLeft');

export const openWalletDetails = () =>
  navigate(WalletDetailsScreen, { BackDestination: 'More' }, 'SlideFromLeft');
