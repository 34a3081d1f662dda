/*
 * Shows one carousel, chosen by its id, as a strip that begins with a header picture and goes on
 * with the carousel's offers. Header and items are read together, and their value stays undefined
 * until both have come, so OfferStrip shows placeholders meanwhile. The list items carry the marks
 * from carouselMark, by which their impressions are reported. Taps go to the caller's handlers;
 * those on offers and on the button for all of them also save an event.
 */
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { ProductCard_Size } from '../../components/offerCard/ProductCard_Size.ts';
import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { OfferType } from '../../model/offers/OfferType.ts';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../phoneData/offers/LocalCarouselHeader.ts';
import { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import { sql } from '../../runtime/database/sql.ts';
import { texts } from '../../runtime/values/texts.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { CarouselItem } from '../cards/CarouselItem.tsx';
import { kindOf } from '../details/kindOf.ts';
import { hasPage } from '../toOffer.ts';
import { CarouselHeader } from './CarouselHeader.tsx';
import { carouselMark } from './countImpressions.ts';
import { OfferStrip } from './OfferStrip.tsx';
import { readCarouselItems } from './readCarouselItems.ts';
import { TappableCard } from './TappableCard.tsx';
import { type StandIns, useStripData } from './useStripData.ts';

/** The title of a carousel that has none, or is not read yet. */
const t = texts({ 'pl-PL': { offers: 'Okazje' }, 'en-001': { offers: 'Offers' } });

interface CarouselProps extends StandIns {
  CarouselId_Mainwidget: number;
  OnClick_MainImage?(ExternalURL: string): Onward;
  OnClick_ShowAll?(CarouselId: number, Title: string): Onward;
  /** Gets the tapped item as if it were a personal offer. */
  OnClick_ShowDetails?(LocalJ4y: LocalJ4yRec, CarouselName: string): Onward;
}

async function readCarousel(CarouselId: number) {
  // Both reads run at the same time, and if either fails, the whole reading fails. A carousel
  // without a header row gives an undefined header, yet its items are still shown.
  const [[header], items] = await Promise.all([
    LocalCarouselHeader.rows({
      where: { CarouselId },
      orderBy: sql`${LocalCarouselHeader.column.Order}`,
      limit: 1,
    }),
    readCarouselItems(CarouselId),
  ]);
  return { header, items };
}

/** One carousel: its picture, and then its offers. */
export function RenderCarouselByIdMainWidget({ CarouselId_Mainwidget: CarouselId, ...props }: CarouselProps) {
  const { value, standIns } = useStripData(() => readCarousel(CarouselId), props);
  const { header, items } = value ?? {};
  // The defaults cover both the time before the reading and a missing header: an empty Title falls
  // back to the general one, an empty ImageURL draws no picture, and an empty ExternalURL makes
  // the picture no button.
  const { Id = 0, Title = '', ImageURL = '', ExternalURL = '' } = header ?? {};

  // Saved only after the offer was opened: if that fails, there is nothing to report.
  const openOffer = async (row: LocalCarouselRec) => {
    // The handler expects a personal offer, so the carousel's row is converted first; the event
    // below still uses the row itself.
    const way = await props.OnClick_ShowDetails?.(LocalJ4yRec(row), Title);
    SaveEvent({
      CustomerEventTypeId: CustomerEventsType.offerChecked,
      Message: 'Carousel',
      ActionId: row.ActionId,
      SPPId: row.SppId,
      CustomerEventOfferType: CustomerEventOfferType.carousel,
    });
    return way;
  };
  const showAll = async () => {
    const way = await props.OnClick_ShowAll?.(CarouselId, Title);
    SaveEvent({
      CustomerEventTypeId: CustomerEventsType.userclicked,
      Message: `LACarouselSeeAll ${CarouselId} Click`,
      ItemIndex: CarouselId,
    });
    return way;
  };
  // OfferStrip draws the header picture only along with offers, so a carousel without items shows
  // no picture either. The picture's key is its address: a new address gives a new component
  // instead of an updated one.
  return (
    <OfferStrip
      title={Title || t.offers}
      rows={items}
      {...standIns}
      Size={ProductCard_Size.small}
      // For its picture, and for one offer.
      placeholders={[ProductCard_Size.largest, ProductCard_Size.small]}
      ShowAll={showAll}
      first={
        <CarouselHeader
          key={ImageURL}
          ImageURL={ImageURL}
          label={Title}
          mark={carouselMark(Title, Id, Title, 0)}
          leadsNowhere={!ExternalURL}
          onClick={() => props.OnClick_MainImage?.(ExternalURL)}
        />
      }
    >
      {(row, at) => {
        // Number 0 belongs to the header picture, and carouselMark tells the two types apart by
        // it, so the first offer gets 1.
        const mark = carouselMark(Title, row.Id, row.Name, at + 1);
        // Offers of the kind Spp keep the small size of the strip; any other kind gets the largest
        // size as a class of its own.
        const width = kindOf(row) === OfferType.Spp ? '' : ProductCard_Size.largest;
        return (
          <li key={row.Id} {...mark} class={`${mark.class} ${width}`}>
            <TappableCard label={row.Name} leadsNowhere={!hasPage(row)} onClick={() => openOffer(row)}>
              <CarouselItem row={row} />
            </TappableCard>
          </li>
        );
      }}
    </OfferStrip>
  );
}
