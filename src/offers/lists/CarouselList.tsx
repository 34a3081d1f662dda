import { GetLocalFeatureToggleValue } from '../../common/toggles/GetLocalFeatureToggleValue.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { VoucherSize } from '../../components/offerCard/VoucherSize.ts';
import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { OfferType } from '../../model/offers/OfferType.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../phoneData/offers/LocalCarouselHeader.ts';
import { useData } from '../../runtime/calls/useData.ts';
import { texts } from '../../runtime/values/texts.ts';
import { CarouselSPP } from '../cards/CarouselSPP.tsx';
import { J4UActions } from '../cards/J4UActions.tsx';
import { toActionDetails } from '../details/ActionDetailsRec.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { goHome } from '../goHome.ts';
import { readCarouselItems } from '../strips/readCarouselItems.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import { CarouselStaticContent } from './CarouselStaticContent.tsx';
import { OfferList } from './OfferList.tsx';
import { toListedOffer } from './toListedOffer.ts';

const t = texts({ 'pl-PL': { search: 'Wpisz nazwę' }, 'en-001': { search: 'Search this list' } });

interface Inputs {
  CarouselId: number;
  Title: string;
}

/** Everything in one carousel. */
export function CarouselList({ CarouselId, Title }: Inputs) {
  const isOneSize = GetLocalFeatureToggleValue(FeatureToggle.OneSizeOfAllCards);
  const [header] = useData(() => LocalCarouselHeader.rows({ where: { CarouselId }, limit: 1 })).value ?? [];
  return (
    <OfferList
      page_title="CarouselList"
      title={header?.Title ?? Title}
      list={OfferTypePage.Carousel}
      searchPrompt={t.search}
      Size={ProductCard_Size.largest}
      read={() => readCarouselItems(CarouselId)}
      onBack={goHome}
    >
      {(row) =>
        row.OfferType === OfferType.StaticContent ? (
          <CarouselStaticContent row={row} isOneSize={isOneSize} />
        ) : (
          <TappableCard
            label={row.Name}
            onClick={() => toListedOffer(row, OfferTypePage.Carousel, 'Carousel offer check')}
          >
            <Card row={row} VoucherSizeId={isOneSize ? VoucherSize.full : VoucherSize.large} />
          </TappableCard>
        )
      }
    </OfferList>
  );
}

const Card = ({ row, VoucherSizeId }: { row: LocalCarouselRec; VoucherSizeId: VoucherSize }) =>
  row.OfferType === OfferType.Spp ? (
    <CarouselSPP Spp={toSppDetails(row)} />
  ) : (
    <J4UActions Action={toActionDetails(row)} Size={ProductCard_Size.largest} VoucherSizeId={VoucherSizeId} />
  );
