import { screen } from '../runtime/navigation/screen.ts';
import { longInteger } from '../runtime/values/fields.ts';

export const StoreMap = screen('StoreMap', {
  flow: 'MenuScreens',
  inputs: {
    /** The store that the map opens with, mostly the customer's own. With 0, the list opens. */
    InitialStoreId: longInteger(),
  },
});
