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
import { kindOf } from '../details/kindOf.ts';
import { toSppDetails } from '../details/SppDetailsRec.ts';
import { goHome } from '../goHome.ts';
import { readCarouselItems } from '../strips/readCarouselItems.ts';
import { TappableCard } from '../strips/TappableCard.tsx';
import { hasPage } from '../toOffer.ts';
import { CarouselStaticContent } from './CarouselStaticContent.tsx';
import { OfferList } from './OfferList.tsx';
import { toListedOffer } from './toListedOffer.ts';

const t = texts({ 'pl-PL': { search: 'Wpisz nazwę' }, 'en-001': { search: 'Search this list' } });

/** Pictures without a content of their own stand only among cards of several heights. */
const isShown = ({ OfferType: kind, StaticContentId, ImageURL }: LocalCarouselRec, isOneSize: boolean) =>
  kind !== OfferType.StaticContent || StaticContentId > 0 || (!isOneSize && ImageURL !== '');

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
      read={async () => (await readCarouselItems(CarouselId)).filter((row) => isShown(row, isOneSize))}
      onBack={goHome}
    >
      {(row) => (
        <TappableCard
          label={row.Name}
          leadsNowhere={!hasPage(row)}
          onClick={() => toListedOffer(row, OfferTypePage.Carousel, 'Carousel offer check')}
        >
          <Card row={row} isOneSize={isOneSize} />
        </TappableCard>
      )}
    </OfferList>
  );
}

interface CardProps {
  row: LocalCarouselRec;
  /** All cards are equally high. */
  isOneSize: boolean;
}

function Card({ row, isOneSize }: CardProps) {
  const Size = ProductCard_Size.largest;
  const kind = kindOf(row);
  if (kind === OfferType.StaticContent)
    return <CarouselStaticContent row={row} Size={isOneSize ? Size : ProductCard_Size.large} />;
  if (kind === OfferType.Spp) return <CarouselSPP Spp={toSppDetails(row)} Size={Size} />;
  const VoucherSizeId = isOneSize ? VoucherSize.full : VoucherSize.large;
  return <J4UActions Action={toActionDetails(row)} Size={Size} VoucherSizeId={VoucherSizeId} />;
}
