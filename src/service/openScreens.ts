/*
 * Opens two screens of other modules, both sliding in from the left; the wallet details also get
 * `More` as their `BackDestination`.
 */
import { navigate, openAddress } from '../runtime/navigation/navigation.ts';
import { WalletDetailsScreen } from '../screens/card.ts';

// The ways back into other modules.

export const openHelp = () => openAddress('/Zivrana/Help', 'SlideFromLeft');

export const openWalletDetails = () =>
  navigate(WalletDetailsScreen, { BackDestination: 'More' }, 'SlideFromLeft');
