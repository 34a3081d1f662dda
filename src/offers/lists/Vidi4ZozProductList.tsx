import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { sql } from '../../runtime/database/sql.ts';
import { texts } from '../../runtime/values/texts.ts';
import { PersonalOffer } from '../cards/PersonalOffer.tsx';
import { isCurrent } from '../details/period.ts';
import { goHome } from '../goHome.ts';
import { withGames } from '../shakeGame/withGames.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import { hasPage } from '../toOffer.ts';
import { OfferList } from './OfferList.tsx';
import { toListedOffer } from './toListedOffer.ts';

const t = texts({
  'pl-PL': { title: 'Okazje dla Ciebie', search: 'Wpisz nazwę' },
  'en-001': { title: 'Offers for you', search: 'Search your offers' },
});

/** Without the offers behind shake games that have not been played. */
async function readOffers() {
  Zivrana.Kipplets1Shake.value;
  Zivrana.Kipplets2Shake.value;
  const rows = LocalJ4y.rows({ where: isCurrent(LocalJ4y), orderBy: sql`${LocalJ4y.column.Order}` });
  return withGames(await rows).flatMap(({ row, game }) => (game ? [] : row));
}

const high = { Size: ProductCard_Size.largest, VoucherSizeId: VoucherSize.full };
const wide = { Size: ProductCard_Size.large, VoucherSizeId: VoucherSize.large };

/** Every personal offer of the customer. */
export function Vidi4ZozProductList() {
  const sizes = GetLocalFeatureToggleValue(FeatureToggle.OneSizeOfAllCards) ? high : wide;
  return (
    <OfferList
      page_title="J4yProductList"
      title={t.title}
      list={OfferTypePage.J4y}
      searchPrompt={t.search}
      Size={sizes.Size}
      read={readOffers}
      onBack={goHome}
    >
      {(row) => (
        <TappableCard
          label={row.Name}
          leadsNowhere={!hasPage(row)}
          onClick={() => toListedOffer(row, OfferTypePage.J4y, 'J4U offer check')}
        >
          <PersonalOffer row={row} {...sizes} />
        </TappableCard>
      )}
    </OfferList>
  );
}
