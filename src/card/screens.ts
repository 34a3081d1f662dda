import { boolean, text } from '../runtime/fields.ts';
import { screen } from '../runtime/screen.ts';

export const VirtualizationCardOffline = screen('VirtualizationCardOffline', {
  flow: 'Card',
  inputs: { EnableCloseButton: boolean(true) },
  isPublic: true,
});

export const WalletDetailsScreen = screen('WalletDetailsScreen', {
  flow: 'Wallet',
  /** "More" when it was opened from there; anything else leads back to the home section. */
  inputs: { BackDestination: text() },
});
