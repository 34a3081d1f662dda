import type { Signal } from '@preact/signals';
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { ZivranaSearch } from '../../components/forms/ZivranaSearch.tsx';
import { AgainButton } from '../../components/messages/AgainButton.tsx';
import { FailureCause } from '../../components/messages/FailureCause.tsx';
import { SpokenFinds } from '../../components/messages/SpokenFinds.tsx';
import type { GeoLocationRec } from '../../model/stores/GeoLocationRec.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { StoreListItemRec } from '../data/storeRecords.ts';
import { isSearch } from './listStores.ts';
import { NoStoreFound } from './NoStoreFound.tsx';
import { StoreListItem } from './StoreListItem.tsx';
import { StoreListSkeleton } from './StoreListSkeleton.tsx';
import { useListedStores } from './useListedStores.ts';
import './storeList.css';

const t = texts({
  'pl-PL': {
    prompt: 'Miasto lub ulica',
    nearest: 'Najbliższe sklepy',
    stores: 'Sklepy',
    found: 'Wyniki dla:',
    nowhere: 'Nie znamy Twojej lokalizacji. Wpisz miasto lub ulicę.',
    failed: 'Sklepy się nie wczytały.',
  },
  'en-001': {
    prompt: 'Town or street',
    nearest: 'Nearest stores',
    stores: 'Stores',
    found: 'Results for:',
    nowhere: 'We do not know where you are. Enter a town or a street.',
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

interface ListHeadingProps {
  /** What was searched for. */
  text: string;
  /** The phone does not tell its position. */
  isNowhere: boolean;
  hasFailed: boolean;
}

/** Says which stores these are, or why there are none. */
function ListHeading({ text, isNowhere, hasFailed }: ListHeadingProps) {
  // Without a position, the list begins at the customer's own store or in the capital.
  const around = isNowhere ? t.stores : t.nearest;
  return (
    <div>
      <h2>{text ? `${t.found} ${text}` : around}</h2>
      <p role="status">
        {hasFailed && (
          <>
            {t.failed} <FailureCause />
          </>
        )}
        {isNowhere && !text && !hasFailed && t.nowhere}
      </p>
    </div>
  );
}

/** Finds stores around the shopper, or by their address. All of them are on the phone. */
export function StoreList_Local(props: StoreList_LocalProps) {
  const { Filter, CurrentLocation, isLocationLate, SelectedStore } = props;
  const { ListOfStore, hasFailed, askAgain } = useListedStores(Filter);
  const text = isSearch(Filter.value) ? Filter.value : '';
  const isLocating = CurrentLocation === undefined && !isLocationLate;
  const stores = text || !isLocating ? ListOfStore.value : undefined;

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
      <SpokenFinds what={t.stores} text={text} count={stores?.length} />
      {stores?.length === 0 ? (
        <NoStoreFound text={text} />
      ) : (
        <ListHeading text={text} isNowhere={!isLocating && !CurrentLocation} hasFailed={hasFailed.value} />
      )}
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
