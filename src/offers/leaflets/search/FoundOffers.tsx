import { BlankSlate } from '../../../components/messages/BlankSlate.tsx';
import { SpokenFinds } from '../../../components/messages/SpokenFinds.tsx';
import { ProductCard_Size } from '../../../components/offerCard/ProductCard_Size.ts';
import { LocalLeaflet } from '../../../phoneData/leaflets/LocalLeaflet.ts';
import type { LocalLeafletOffersRec } from '../../../phoneData/leaflets/LocalLeafletOffers.ts';
import { useData } from '../../../runtime/calls/useData.ts';
import { texts } from '../../../runtime/values/texts.ts';
import type { Onward } from '../../../runtime/work/Way.ts';
import { Absent } from '../../absent/Absent.tsx';
import { useFound } from '../../absent/useFound.ts';
import { InterestingOffer } from '../../cards/InterestingOffer.tsx';
import { AwaitedList } from '../../lists/AwaitedList.tsx';
import { FoundCards } from '../../lists/FoundCards.tsx';
import { NothingFound } from '../../lists/NothingFound.tsx';
import { TappableCard } from '../../strips/TappableCard.tsx';
import { LeafletGone } from '../LeafletGone.tsx';
import { GetLocalLeafletOffersByLeafletVersionId } from './leafletOffers.ts';

const t = texts({
  'pl-PL': {
    offers: 'Okazje',
    notHere: (text: string) => `W tej kategorii nie ma „${text}”`,
    everywhere: 'Szukaj w całej gazetce',
  },
  'en-001': {
    offers: 'Offers',
    notHere: (text) => `There is no “${text}” in this category`,
    everywhere: 'Search the whole leaflet',
  },
});

const Size = ProductCard_Size.small;

interface FoundOffersProps {
  LeafletVersionId: number;
  CategoryId: number;
  SearchKeyword: string;
  /** The leaflet has offers, even if the search finds none. */
  hasOffers: boolean;
  onOpen(offer: LocalLeafletOffersRec): Onward;
  onSearchEverywhere(): void;
}

/** The offers of the category that the search finds. */
export function FoundOffers(props: FoundOffersProps) {
  const { LeafletVersionId, CategoryId, SearchKeyword, hasOffers, onOpen, onSearchEverywhere } = props;
  const { found, fetch } =
    useFound('Leaflet', async () => {
      const { found: offers, similar } = await GetLocalLeafletOffersByLeafletVersionId(
        CategoryId,
        LeafletVersionId,
        SearchKeyword,
      );
      return {
        // Kept with the offers: until the next ones are found, those on show belong to the previous search.
        text: SearchKeyword,
        search: `${CategoryId} ${SearchKeyword}`,
        offers,
        similar,
      };
    }, [CategoryId, LeafletVersionId, SearchKeyword]).value ?? {};
  const isGone =
    useData(() => LocalLeaflet.rows({ where: { VersionId: LeafletVersionId } })).value?.length === 0;
  // The search stays within the chosen category, which the shopper may have forgotten.
  const everywhere = SearchKeyword && CategoryId > 0 && (
    <button type="button" class="btn btn-primary" onClick={onSearchEverywhere}>
      {t.everywhere}
    </button>
  );
  const finds = <SpokenFinds what={t.offers} text={found?.text} count={found?.offers.length} />;
  if (found && !found.offers.length && !found.similar.length)
    return (
      <>
        {finds}
        {everywhere ? (
          <BlankSlate icon="search" title={t.notHere(SearchKeyword)} actions={everywhere} />
        ) : (
          <Absent
            list="Leaflet"
            fetch={hasOffers ? undefined : fetch}
            placeholder={<AwaitedList Size={Size} />}
          >
            {isGone && !hasOffers ? <LeafletGone /> : <NothingFound text={SearchKeyword} />}
          </Absent>
        )}
      </>
    );
  return (
    <>
      {finds}
      <h2 class="visually-hidden">{t.offers}</h2>
      {found && (
        <FoundCards
          key={found.search}
          text={found.text}
          found={found.offers}
          similar={found.similar}
          Size={Size}
        >
          {(offer) => (
            <TappableCard label={offer.Name} onClick={() => onOpen(offer)}>
              <InterestingOffer row={offer} Size={Size} />
            </TappableCard>
          )}
        </FoundCards>
      )}
      {found && <div class="text-center">{everywhere}</div>}
    </>
  );
}
