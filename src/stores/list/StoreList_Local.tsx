import type { Signal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { FailureCause } from '../../components/messages/FailureCause.tsx';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { StoreListItemRec } from '../data/storeRecords.ts';
import { isSearch } from './listStores.ts';
import { StoreListItem } from './StoreListItem.tsx';
import { StoreListSkeleton } from './StoreListSkeleton.tsx';
import { useListedStores } from './useListedStores.ts';
import './storeList.css';

const t = texts({
  'pl-PL': {
    prompt: 'Miasto lub ulica',
    nearest: 'Najbliższe sklepy',
    found: 'Wyniki dla:',
    nowhere: 'Nie znamy Twojej lokalizacji. Wpisz miasto lub ulicę.',
    nothing: 'Nie znaleźliśmy takiego sklepu. Sprawdź pisownię albo wpisz samo miasto.',
    failed: 'Sklepy się nie wczytały.',
  },
  'en-001': {
    prompt: 'Town or street',
    nearest: 'Nearest stores',
    found: 'Results for:',
    nowhere: 'We do not know where you are. Enter a town or a street.',
    nothing: 'No stores found. Check the spelling, or enter just the town.',
    failed: 'The stores did not load.',
  },
});

interface StoreList_LocalProps {
  /** The search text. */
  Filter: Signal<string>;
  /** Where the phone is; null when it does not tell, left out while it is asked. */
  CurrentLocation?: GeoLocationRec | null;
  /** The phone takes so long to tell its position that the list no longer waits for it. */
  isLocationLate: boolean;
  SelectedStore(StoreListItem: StoreListItemRec): void;
}

/** Finds stores around the shopper, or by their address. All of them are on the phone. */
export function StoreList_Local(props: StoreList_LocalProps) {
  const { Filter, CurrentLocation, isLocationLate, SelectedStore } = props;
  const { ListOfStore, hasFailed, askAgain } = useListedStores(Filter);
  const stores =
    isSearch(Filter.value) || CurrentLocation !== undefined || isLocationLate ? ListOfStore.value : undefined;

  const StoreOnClick = (item: StoreListItemRec) => {
    AddAnalyticsLog('data_searched', {
      shop_name: item.Name,
      searched_term: Filter.peek(),
      search_found: 'true',
    });
    return SelectedStore(item);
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
          {hasFailed.value && (
            <>
              {t.failed} <FailureCause />
            </>
          )}
          {stores?.length === 0 && t.nothing}
          {CurrentLocation === null && !hasFailed.value && !isSearch(Filter.value) && t.nowhere}
        </p>
      </div>
      {hasFailed.value && <AgainButton again={askAgain} />}
      {!stores && !hasFailed.value && <StoreListSkeleton />}
      <ul class="list">
        {stores?.map((item) => (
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
