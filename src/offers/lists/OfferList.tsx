import { useComputed, useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { logTap } from '../../common/analytics/logTap.ts';
import { SpokenFinds } from '../../components/messages/SpokenFinds.tsx';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Absent } from '../absent/Absent.tsx';
import { useFound } from '../absent/useFound.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { AwaitedList } from './AwaitedList.tsx';
import { FoundCards } from './FoundCards.tsx';
import { NothingFound } from './NothingFound.tsx';
import { SearchButton, SearchField } from './SearchField.tsx';
import { searchOffers } from './searchOffers.ts';

const t = texts({ 'pl-PL': { offers: 'Okazje' }, 'en-001': { offers: 'Offers' } });

/** A list shows at most so many offers. A search finds the others. */
const longest = 50;

interface OfferListProps<Row> {
  /** The page's name in the reports. */
  page_title: string;
  title: string;
  list: OfferTypePage;
  searchPrompt: string;
  /** The search field closes when it is emptied. */
  closesEmptySearch?: boolean;
  /** The style class that gives the cards their size. */
  Size: string;
  /** Reads the offers in their order. */
  read(): Promise<readonly Row[]>;
  /** Draws the card of an offer. */
  children(row: Row): ComponentChildren;
  onBack(): Onward;
}

/** A whole list of offers, which one can search. */
export function OfferList<Row extends { Id: number; Name: string }>(props: OfferListProps<Row>) {
  const { page_title, title, list, searchPrompt, closesEmptySearch, Size, read, children, onBack } = props;
  const searchText = useKept('search', '');
  const isSearching = useSignal(searchText.peek() !== '');
  const answer = useFound(list, read);
  const { found, similar } = useComputed(() => {
    const all = answer.value?.found;
    const { found, similar } = searchOffers(all ?? [], searchText.value);
    return { found: all && found.slice(0, longest), similar };
  }).value;

  const toggleSearch = () => {
    logTap('Search');
    searchText.value = '';
    isSearching.value = !isSearching.value;
  };
  const search = (SearchString: string) => {
    searchText.value = SearchString;
    if (closesEmptySearch && !SearchString) toggleSearch();
  };
  const field = <SearchField TextVar={searchText.value} SearchPrompt={searchPrompt} SearchEvent={search} />;
  return (
    <ProductFrame
      page_title={page_title}
      title={isSearching.value ? field : title}
      name={title}
      headerRight={<SearchButton isOpen={isSearching.value} onClick={toggleSearch} />}
      isFromHome
      onBack={onBack}
    >
      {/* The titles of the cards are h3: most cards stand in lists that have an h2. */}
      <h2 class="visually-hidden">{t.offers}</h2>
      <SpokenFinds what={t.offers} text={searchText.value} count={found?.length} />
      {found && (
        <FoundCards text={searchText.value} found={found} similar={similar} Size={Size}>
          {children}
        </FoundCards>
      )}
      {found?.length === 0 && !similar.length && (
        <Absent
          list={list}
          // Nothing is on its way if the phone has offers, and only the search finds none.
          fetch={answer.value?.found.length ? undefined : answer.value?.fetch}
          placeholder={<AwaitedList Size={Size} />}
        >
          <NothingFound text={searchText.value} />
        </Absent>
      )}
    </ProductFrame>
  );
}
