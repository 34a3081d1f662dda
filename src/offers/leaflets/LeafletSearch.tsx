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

/** What a leaflet offers, as a list. */
export function LeafletSearch({ LeafletVersionId }: { LeafletVersionId: number }) {
  const { IsSearchMode, SearchKeyword, chosenCategory } = useReading(LeafletVersionId, false);
  const showPages = () => upTo(LeafletDetails, { LeafletVersionId });
  const toggleSearch = () => {
    logTap('Leaflet seacrh toggle');
    // With the field closed, one would not see why offers are missing.
    SearchKeyword.value = '';
    IsSearchMode.value = !IsSearchMode.value;
  };
  return (
    <ProductFrame
      page_title="Leaflets"
      title={t.title}
      onBack={showPages}
      headerRight={
        <>
          <SearchButton isOpen={IsSearchMode.value} onClick={toggleSearch} />
          <button type="button" class="btn-icon" onClick={showPages}>
            <Icon name="leaflet" label={t.asPages} />
          </button>
        </>
      }
    >
      <SearchLeafletViewLocal
        LeafletVersionId={LeafletVersionId}
        IsSearchMode={IsSearchMode.value}
        SearchKeyword={SearchKeyword}
        chosenCategory={chosenCategory}
        OnItemClickEvent={(Offer) => toOffer(Offer, OfferTypePage.Leaflet, false)}
      />
    </ProductFrame>
  );
}
