import { screen } from '../runtime/navigation/screen.ts';
import { boolean, longInteger } from '../runtime/values/fields.ts';

export const StoreMap = screen('StoreMap', {
  flow: 'MenuScreens',
  inputs: {
    /** The customer's store, or 0. */
    InitialStoreId: longInteger(),
    /** Going back leads to the section "more". */
    IsFromMenu: boolean(),
    /** Going back leads to the customer's data. */
    IsFromUserInfo: boolean(),
  },
});
