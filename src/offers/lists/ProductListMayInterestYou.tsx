import { logTap } from '../../common/analytics/logTap.ts';
import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalQorm } from '../../phoneData/offers/LocalQorm.ts';
import { sql } from '../../runtime/database/sql.ts';
import { back } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { InterestingOffer } from '../cards/InterestingOffer.tsx';
import { isCurrent } from '../details/period.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import { hasPage } from '../toOffer.ts';
import { OfferList } from './OfferList.tsx';
import { toListedOffer } from './toListedOffer.ts';

const t = texts({
  'pl-PL': { title: 'Może Cię zainteresować', search: 'Wpisz nazwę' },
  'en-001': { title: 'You may like', search: 'Search Product List' },
});

const readOffers = () =>
  LocalQorm.rows({ where: isCurrent(LocalQorm), orderBy: sql`${LocalQorm.column.Id}` });

const goBack = () => {
  logTap('Back');
  return back();
};

/** Every offer that may interest the customer. */
export function ProductListMayInterestYou() {
  const isOneSize = GetLocalFeatureToggleValue(FeatureToggle.OneSizeOfAllCards);
  const Size = isOneSize ? ProductCard_Size.largest : ProductCard_Size.small;
  return (
    <OfferList
      page_title="QORM_List"
      title={t.title}
      list={OfferTypePage.Qorm}
      searchPrompt={t.search}
      closesEmptySearch
      Size={Size}
      read={readOffers}
      onBack={goBack}
    >
      {(row) => (
        <TappableCard
          label={row.Name}
          leadsNowhere={!hasPage(row)}
          onClick={() => toListedOffer(row, OfferTypePage.Qorm, 'May interest you')}
        >
          <InterestingOffer row={row} Size={Size} />
        </TappableCard>
      )}
    </OfferList>
  );
}
