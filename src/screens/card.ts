/*
 * Declares two screens, one of the flow `Card` and one of the flow `Wallet`. Only the first is
 * marked public, and each takes one input.
 */
import { backDestination } from '../runtime/navigation/backDestination.ts';
import { screen } from '../runtime/navigation/screen.ts';
import { boolean } from '../runtime/values/fields.ts';

export const VirtualizationCardOffline = screen('VirtualizationCardOffline', {
  flow: 'Card',
  inputs: { EnableCloseButton: boolean(true) },
  isPublic: true,
});

export const WalletDetailsScreen = screen('WalletDetailsScreen', {
  flow: 'Wallet',
  inputs: { BackDestination: backDestination('Home', 'More') },
});
