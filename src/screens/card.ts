import { screen } from '../runtime/navigation/screen.ts';
import { boolean, text } from '../runtime/values/fields.ts';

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
