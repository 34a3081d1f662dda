import { useComputed, useSignal } from '@preact/signals';
import type { ComponentChildren } from 'preact';
import { logTap } from '../../common/analytics/logTap.ts';
import { textSearch } from '../../common/textSearch.ts';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { useKept } from '../../runtime/navigation/useKept.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { Absent } from '../absent/Absent.tsx';
import { useFound } from '../absent/useFound.ts';
import { ProductFrame } from '../ProductFrame.tsx';
import { InPortions } from '../strips/InPortions.tsx';
import { AwaitedList } from './AwaitedList.tsx';
import { NothingFound } from './NothingFound.tsx';
import './offerList.css';
import { SearchButton, SearchField } from './SearchField.tsx';
import { SpokenFinds } from './SpokenFinds.tsx';

const t = texts({ 'pl-PL': { offers: 'Okazje' }, 'en-001': { offers: 'Offers' } });

/** So many offers are shown at most. Whoever looks for others searches. */
const longest = 50;

interface OfferListProps<Row> {
  /** What the reports call the page. */
  page_title: string;
  title: string;
  /** Where its offers come from. */
  list: OfferTypePage;
  SearchPrompt?: string;
  /** An emptied search field goes away by itself. */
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
  const { page_title, title, list, SearchPrompt, closesEmptySearch, Size, read, children, onBack } = props;
  const HeaderSerchInputValue = useKept('search', '');
  const IsSearch = useSignal(HeaderSerchInputValue.peek() !== '');
  const answer = useFound(list, read);
  const found = useComputed(() => {
    const search = textSearch(HeaderSerchInputValue.value);
    return answer.value?.found.filter(({ Name }) => search.finds(Name)).slice(0, longest);
  }).value;

  const SearchOnClick = () => {
    logTap('Search');
    HeaderSerchInputValue.value = '';
    IsSearch.value = !IsSearch.value;
  };
  const ZivranaSearchSearchEvent = (SearchString: string) => {
    HeaderSerchInputValue.value = SearchString;
    if (closesEmptySearch && !SearchString) SearchOnClick();
  };
  const field = (
    <SearchField
      TextVar={HeaderSerchInputValue.value}
      SearchPrompt={SearchPrompt}
      SearchEvent={ZivranaSearchSearchEvent}
    />
  );
  return (
    <ProductFrame
      page_title={page_title}
      title={IsSearch.value ? field : title}
      headerRight={<SearchButton isOpen={IsSearch.value} onClick={SearchOnClick} />}
      isFromHome
      onBack={onBack}
    >
      {/* The cards' titles are of the third rank, since most cards stand in lists with a title of their own. */}
      <h2 class="visually-hidden">{t.offers}</h2>
      <SpokenFinds text={HeaderSerchInputValue.value} count={found?.length} />
      <ul class={`offer-list ${Size}`}>
        {found && <InPortions rows={found}>{(row) => <li key={row.Id}>{children(row)}</li>}</InPortions>}
      </ul>
      {found?.length === 0 && (
        <Absent
          list={list}
          // Whoever has offers to search waits for no others.
          fetch={answer.value?.found.length ? undefined : answer.value?.fetch}
          placeholder={<AwaitedList Size={Size} />}
        >
          <NothingFound text={HeaderSerchInputValue.value} />
        </Absent>
      )}
    </ProductFrame>
  );
}
