import { screen } from '../runtime/navigation/screen.ts';
import { longInteger } from '../runtime/values/fields.ts';

export const StoreMap = screen('StoreMap', {
  flow: 'MenuScreens',
  inputs: {
    /** The customer's store, or 0. */
    InitialStoreId: longInteger(),
  },
});
