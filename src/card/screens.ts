import { boolean } from '../runtime/fields.ts';
import { screen } from '../runtime/screen.ts';

export const VirtualizationCardOffline = screen('VirtualizationCardOffline', {
  flow: 'Card',
  inputs: { EnableCloseButton: boolean(true) },
  isPublic: true,
});
