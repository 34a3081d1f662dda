import { batch, createModel, signal } from '@preact/signals-core';
import { logPageView } from '../../common/analytics/logTap.ts';
import { FirstPageStoreWidget } from '../../model/stores/FirstPageStoreWidget.ts';
import { GetNearestStoresForUser2 } from '../data/nearest/nearestStores.ts';
import { LeafletStoreRec, type StoreListItemRec } from '../data/storeRecords.ts';

/** Changes between the list of stores and the map below it, and sends the map to what was chosen. */
export const StoreChooser = createModel((InitialStoreId: number, FirstPage: FirstPageStoreWidget) => {
  const ShowList = signal(FirstPage === FirstPageStoreWidget.List);
  /** The list's search text. It stays when the shopper comes back from the map. */
  const Filter = signal('');
  /** Every new value sends the map there. */
  const GoToLeafletStore = signal(LeafletStoreRec({ Id: InitialStoreId }));
  const ShowStoreInfo = signal(InitialStoreId !== 0);
  /** The shopper has come to the map from the list, and goes back there. */
  let isListBefore = ShowList.peek();

  const goTo = (store: LeafletStoreRec, showsInfo: boolean) =>
    batch(() => {
      ShowList.value = false;
      GoToLeafletStore.value = store;
      ShowStoreInfo.value = showsInfo;
    });

  /** Both ways between list and map report this page view. */
  const logList = () => logPageView('StoreList');

  return {
    ShowList,
    Filter,
    GoToLeafletStore,
    ShowStoreInfo,

    showList: () => {
      logList();
      isListBefore = false;
      ShowList.value = true;
    },

    /** Back to the map: to the store that it was sent to last, or else to the nearest one. */
    PopupOnSwitchEvent: async () => {
      logList();
      isListBefore = true;
      const last = GoToLeafletStore.peek();
      const [nearest] = last.Id ? [] : await GetNearestStoresForUser2(1);
      goTo(LeafletStoreRec({ ...last, Id: last.Id || nearest?.StoreId }), last.Id !== 0);
    },

    ListOfStoreSelectedStore: (StoreListItem: StoreListItemRec) => {
      isListBefore = true;
      goTo(LeafletStoreRec(StoreListItem), true);
    },

    /** Goes back from the map to the list, if there was one. */
    returnToList: () => {
      if (isListBefore) ShowList.value = true;
      const hasReturned = isListBefore;
      isListBefore = false;
      return hasReturned;
    },
  };
});
