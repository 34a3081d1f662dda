import { logTap } from '../../common/analytics/logTap.ts';
import { Icon } from '../../components/icons/Icon.tsx';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { upTo } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { LeafletDetails } from '../../screens/leaflets.ts';
import { SearchButton } from '../lists/SearchField.tsx';
import { ProductFrame } from '../ProductFrame.tsx';
import { toOffer } from '../toOffer.ts';
import { useReading } from './reading.ts';
import './search/leafletSearch.css';
import { SearchLeafletViewLocal } from './search/SearchLeafletViewLocal.tsx';

const t = texts({
  'pl-PL': { title: 'Oferty z gazetki', asPages: 'Strony gazetki' },
  'en-001': { title: 'Offers in this leaflet', asPages: 'Pages of the leaflet' },
});

interface LeafletSearchInputs {
  LeafletVersionId: number;
  InitialStoreId: number;
  NotificationsListLenth: number;
}

/** What a leaflet offers, as a list. */
export function LeafletSearch(visit: LeafletSearchInputs) {
  const { IsSearchMode, SearchKeyword, chosenCategory } = useReading(visit.LeafletVersionId, false);
  const leaflet = { ...visit, IsBackToHome: false };
  const SearchOnClick = () => {
    logTap('Leaflet seacrh toggle');
    // Without the field nobody would see why offers are missing.
    SearchKeyword.value = '';
    IsSearchMode.value = !IsSearchMode.value;
  };
  return (
    <ProductFrame
      page_title="Leaflets"
      title={t.title}
      onBack={() => upTo(LeafletDetails, leaflet)}
      headerRight={
        <>
          <SearchButton isOpen={IsSearchMode.value} onClick={SearchOnClick} />
          <button type="button" class="btn-icon" onClick={() => upTo(LeafletDetails, leaflet)}>
            <Icon name="leaflet" label={t.asPages} />
          </button>
        </>
      }
    >
      <SearchLeafletViewLocal
        LeafletVersionId={visit.LeafletVersionId}
        IsSearchMode={IsSearchMode.value}
        SearchKeyword={SearchKeyword}
        chosenCategory={chosenCategory}
        OnItemClickEvent={(Offer) => toOffer(Offer, OfferTypePage.Leaflet, false)}
      />
    </ProductFrame>
  );
}
