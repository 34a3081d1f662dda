import { useComputed, useSignal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { GetLocalCustomer } from '../../store/customer/LocalCustomer.ts';
import { storeVariables } from '../data/location/storeVariables.ts';
import { GetStoresByLevel, knownOrMiddle } from '../data/nearest/nearestStores.ts';
import type { StoreListItemRec } from '../data/storeRecords.ts';
import { isSearch, listStores } from './listStores.ts';
import { StoreListItem } from './StoreListItem.tsx';
import './storeList.css';

const t = texts({
  'pl-PL': {
    prompt: 'Miasto lub ulica',
    nearest: 'Najbliższe sklepy',
    found: 'Wyniki dla:',
    nowhere: 'Nie znamy Twojej lokalizacji. Wpisz miasto lub ulicę.',
    nothing: 'Nie znaleźliśmy takiego sklepu. Sprawdź pisownię albo wpisz samo miasto.',
  },
  'en-001': {
    prompt: 'Town or street',
    nearest: 'Nearest stores',
    found: 'Results for:',
    nowhere: 'We do not know where you are. Enter a town or a street.',
    nothing: 'We found no such store. Check the spelling, or enter only the town.',
  },
});

interface StoreList_LocalProps {
  /** Where the phone is; null when it does not tell, left out while it is asked. */
  CurrentLocation?: GeoLocationRec | null;
  SelectedStore(SelectedStoreId: number, StoreListItem: StoreListItemRec): unknown;
}

/** Finds stores around the shopper, or by their address. All of them are on the phone. */
export function StoreList_Local({ CurrentLocation, SelectedStore }: StoreList_LocalProps) {
  const Filter = useSignal('');
  const stores = useData(() => GetStoresByLevel());
  const customer = useData(async () => (await GetLocalCustomer()) ?? { StoreCode: '' });
  const ListOfStore = useComputed(() => {
    if (!stores.value || !customer.value) return undefined;
    const { LocationLat, LocationLng } = storeVariables;
    const from = knownOrMiddle({ Latitude: LocationLat.value, Longitude: LocationLng.value });
    return listStores(stores.value, { Filter: Filter.value, from, StoreCode: customer.value.StoreCode });
  });

  const StoreOnClick = (item: StoreListItemRec) => {
    AddAnalyticsLog('data_searched', {
      shop_name: item.Name,
      searched_term: Filter.peek(),
      search_found: 'true',
    });
    return SelectedStore(item.Id, item);
  };
  const OnBlurLog = (SearchString: string) => {
    const hasFound = isSearch(Filter.peek()) && ListOfStore.peek()?.length;
    if (!hasFound) AddAnalyticsLog('data_searched', { shop_name: SearchString, search_found: 'false' });
  };
  return (
    <div class="stack store-list">
      <ZivranaSearch
        SearchPrompt={t.prompt}
        TextVar={Filter.value}
        SearchEvent={(SearchString) => {
          Filter.value = SearchString;
        }}
        OnBlurLog={OnBlurLog}
      />
      <div>
        <h2>{isSearch(Filter.value) ? `${t.found} ${Filter.value}` : t.nearest}</h2>
        <p role="status">
          {ListOfStore.value?.length === 0 && t.nothing}
          {CurrentLocation === null && !isSearch(Filter.value) && t.nowhere}
        </p>
      </div>
      <ul class="list">
        {ListOfStore.value?.map((item) => (
          <li key={item.Id}>
            <button type="button" onClick={() => StoreOnClick(item)}>
              {/* From another point than the shopper's, a distance would mislead. */}
              <StoreListItem StoreItem={CurrentLocation ? item : { ...item, Distance: 0 }} />
            </button>
          </li>
        ))}
      </ul>
    </div>
  );
}
