/*
 * Turns the record of one product offer into the texts, picture and price tag of the shared
 * product card. The days and the limit go through offerPeriod and shortLimits first, and a price
 * tag is made only when the promotion price is above zero. Nothing is kept here between renders:
 * the ticking is done by TimeLeft, which is there only when a countdown was asked for and
 * endTonight gives a moment.
 */
import { ProductCard } from '../../components/offerCard/ProductCard.tsx';
import { ProductCard_RibbonType } from '../../components/offerCard/ProductCard_RibbonType.ts';
import type { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { ProductCardSkeleton } from '../../components/offerCard/ProductCardSkeleton.tsx';
import { ImgWithSkeleton } from '../../components/pictures/ImgWithSkeleton.tsx';
import { ProductCardPriceTag_New } from '../../components/priceTag/ProductCardPriceTag_New.tsx';
import { priceTagOf } from '../../components/priceTag/priceTagOf.ts';
import { texts } from '../../runtime/values/texts.ts';
import { endTonight } from '../details/period.ts';
import type { SppDetailsRec } from '../details/SppDetailsRec.ts';
import { offerPeriod } from './offerPeriod.ts';
import { shortLimits } from './shortLimits.ts';
import { TimeLeft } from './TimeLeft.tsx';

const t = texts({ 'pl-PL': { new: 'Nowość' }, 'en-001': { new: 'New' } });

export interface SppCardProps {
  Spp: SppDetailsRec;
  /**
   * When empty, as by default, offerPeriod puts both days on one line; the medium size puts them
   * below each other.
   */
  Size?: ProductCard_Size | '';
}

/**
 * These two are not in the exported props, so the types let no wrapper with SppCardProps, such as
 * QorSPP, pass a countdown on.
 */
interface Particulars extends SppCardProps {
  /** On the last day, the time left takes the place of the dates. */
  countsDown?: boolean;
  /** The size of the placeholder for the picture. */
  SkeletonSize?: ProductCard_Size | '';
}

/** One product at a promotion price. */
export function SppCard({ Spp, Size = '', countsDown = false, SkeletonSize = Size }: Particulars) {
  const { OffersStartDate, OffersEndDate, IsIgnoreDate } = Spp;
  // A moment in milliseconds only if the last day is the current day: for 2027-01-11, on that day,
  // the midnight that begins 12 January. Otherwise it is false or undefined, and the card gets no
  // timer.
  const end = countsDown && !IsIgnoreDate && endTonight(OffersEndDate);
  return (
    <ProductCard
      Size={Size}
      Title={Spp.Name}
      SubtitleText={Spp.MarketingdescriptionPIM}
      Limits={shortLimits(Spp.Limits)}
      OfferText={IsIgnoreDate ? '' : offerPeriod(OffersStartDate, OffersEndDate, Size)}
      Timer2={end && <TimeLeft end={end} />}
      OmnibusPrice={Spp.ReferencePrice}
      OmnibusSale={Spp.ReferencePricePercentageDiscount}
      SavingDetails={Spp.Savings}
      RibbonType={ProductCard_RibbonType.nowosc}
      RibbonText={Spp.IsNovelty ? t.new : ''}
      ProductImage={
        <ImgWithSkeleton Src={Spp.ThumbURL} skeleton={<ProductCardSkeleton CardSize={SkeletonSize} />} />
      }
      PriceTag={
        Spp.PromoPrice > 0 && (
          <ProductCardPriceTag_New {...priceTagOf(Spp)} IsSeveralPrises={Spp.IsSeveralRegularPrices} />
        )
      }
    />
  );
}
