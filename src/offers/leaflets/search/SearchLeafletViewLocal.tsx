import type { Signal } from '@preact/signals';
import { useRef } from 'preact/hooks';
import { SaveEvent } from '../../../common/analytics/SaveEvent.ts';
import { CustomerEventsType } from '../../../model/events/CustomerEventsType.ts';
import type { LocalLeafletOffersRec } from '../../../phoneData/leaflets/LocalLeafletOffers.ts';
import { useData } from '../../../runtime/calls/useData.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { Onward } from '../../../runtime/work/Way.ts';
import { SearchField } from '../../lists/SearchField.tsx';
import { endNotice } from '../endNotice.ts';
import { readLeaflet } from '../reading.ts';
import { CategoryChips } from './CategoryChips.tsx';
import { FoundOffers } from './FoundOffers.tsx';
import { GetLocalCategogySearch } from './leafletOffers.ts';

const t = texts({ 'pl-PL': { search: 'Wpisz nazwę' }, 'en-001': { search: 'Search...' } });

interface SearchLeafletViewLocalProps {
  LeafletVersionId: number;
  /** The search field is open. */
  IsSearchMode: boolean;
  SearchKeyword: Signal<string>;
  /** Undefined until the shopper chooses one. Until then the list shows the first category, and a search covers all. */
  chosenCategory: Signal<number | undefined>;
  OnItemClickEvent(Offer: LocalLeafletOffersRec): Onward;
}

/** A component of its own, so that the clock does not draw the whole list anew. */
function EndNotice({ LeafletVersionId }: { LeafletVersionId: number }) {
  const leaflet = useData(() => readLeaflet(LeafletVersionId), { inputs: [LeafletVersionId] }).value;
  const text = endNotice(leaflet);
  return text ? (
    <p class="font-bold" role="status">
      {text}
    </p>
  ) : null;
}

/** The offers of a leaflet, by categories and with a search. */
export function SearchLeafletViewLocal(props: SearchLeafletViewLocalProps) {
  const { LeafletVersionId, IsSearchMode, SearchKeyword, chosenCategory, OnItemClickEvent } = props;
  const categories = useData(() => GetLocalCategogySearch(LeafletVersionId)).value;
  const firstCategory = SearchKeyword.value ? 0 : (categories?.[0]?.SearchCategoryId ?? 0);
  const CategoryId = chosenCategory.value ?? firstCategory;

  const bar = useRef<HTMLDivElement>(null);
  /** For another list, which would otherwise open scrolled as far down as the one before. */
  const showTop = () => bar.current?.closest('.layout')?.scrollTo({ top: 0, behavior: 'instant' });
  const choose = (SearchCategoryId: number) => {
    chosenCategory.value = SearchCategoryId;
    showTop();
  };
  const search = (SearchString: string) => {
    SearchKeyword.value = SearchString;
    showTop();
  };
  const openOffer = async (Offer: LocalLeafletOffersRec) => {
    const way = await OnItemClickEvent(Offer);
    const { ActionId, SppId: SPPId } = Offer;
    const CustomerEventTypeId = CustomerEventsType.offerChecked;
    SaveEvent({ CustomerEventTypeId, Message: 'Offer details', ActionId, SPPId });
    return way;
  };
  if (!categories) return null;
  return (
    <>
      <div class="leaflet-search" ref={bar}>
        {IsSearchMode && (
          <div class="search-bar-leaflets">
            <SearchField TextVar={SearchKeyword.value} SearchPrompt={t.search} SearchEvent={search} />
          </div>
        )}
        <CategoryChips categories={categories} chosenId={CategoryId} choose={choose} />
        <EndNotice LeafletVersionId={LeafletVersionId} />
      </div>
      <FoundOffers
        LeafletVersionId={LeafletVersionId}
        CategoryId={CategoryId}
        SearchKeyword={SearchKeyword.value}
        hasOffers={categories.length > 0}
        onOpen={openOffer}
        onSearchEverywhere={() => choose(0)}
      />
    </>
  );
}
