/*
 * Builds the offer carousels of the app in one language: a header for each carousel and the items
 * in it. Both go through the same list and take the CarouselId from the position there, which is
 * what ties items to their header. Reordering the carousels therefore changes their ids.
 */
import type { Language } from '../../src/model/configuration/Language.ts';
import { OfferType } from '../../src/model/offers/OfferType.ts';
import { LocalCarouselRec } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeaderRec } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import { dateOf, daysOfWeek, thisWeek, turnOf } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { forSale } from '../products/products.ts';
import { money } from '../products/size.ts';
import { type Carousel, carousels } from './carousels.ts';
import { lowestPrice, productOffer } from './productOffer.ts';
import { promotionOffer } from './promotionOffer.ts';

const list = Object.entries(carousels) as [string, Carousel][];

export function carouselHeaders(language: Language): LocalCarouselHeaderRec[] {
  const { start, end } = daysOfWeek(thisWeek());
  return list.map(([name, { headline, opens = '' }], at) =>
    LocalCarouselHeaderRec({
      Id: at + 1,
      CarouselId: at + 1,
      ImageURL: pictureOf.tallBanner(name, language),
      PublicationStartDate: `${dateOf(start)}T00:00:00`,
      PublicationEndDate: `${dateOf(end)}T23:59:59`,
      Order: at + 1,
      IsActive: true,
      SynchronizationTime: `${dateOf(start)}T00:00:00`,
      LanguageId: language,
      ExternalURL: opens,
      Title: inLanguage(language, headline),
    }),
  );
}

const saving: Both = ['Oszczędzasz', 'You save'];

/** The items of a carousel: its products, one promotion and one picture without an offer. */
function items([name, carousel]: (typeof list)[number], at: number, language: Language) {
  const CarouselId = at + 1;
  const id = (place: number) => CarouselId * 1000 + place;
  const period = turnOf(at * 2, 14);
  // At most 12 products, in the order of forSale. Their places 0 to 11 stay clear of 100 and 200,
  // so carousel 3 has products from 3000, its promotion at 3100 and its picture at 3200.
  const sold = forSale.filter(({ shelf }) => carousel.shelves.includes(shelf)).slice(0, 12);
  const goods = sold.map((product, place) => {
    const offer = productOffer(product, period, language);
    // In hundredths, rounded because subtracting decimal prices can leave a stray fraction. From
    // 12.99 to 8.99 gives 400, which is shown; exactly 300 is not.
    const saved = Math.round((offer.RegularPrice - offer.PromoPrice) * 100);
    // The ids come after the spread offer so that they replace its own.
    return LocalCarouselRec({
      ...offer,
      ...lowestPrice(offer),
      Id: id(place),
      OfferIdExt: `CAR-${id(place)}`,
      SppId: id(place),
      CarouselId,
      Savings: saved > 300 ? `${inLanguage(language, saving)} ${money(language, saved)}` : '',
    });
  });
  const promotion = LocalCarouselRec({
    ...promotionOffer(carousel.promotion, period, language),
    Id: id(100),
    OfferIdExt: `CAR-${id(100)}`,
    ActionId: id(100),
    CarouselId,
  });
  const picture = LocalCarouselRec({
    Id: id(200),
    OfferType: OfferType.StaticContent,
    StaticContentId: id(200),
    CarouselId,
    Name: inLanguage(language, carousel.headline),
    ImageURL: pictureOf.banner(name, language),
    IsIgnoreDate: true,
  });
  // The picture is added where the remainder is 0: in the first, fourth and seventh carousel, and
  // so on.
  return [...goods, promotion, ...(at % 3 ? [] : [picture])];
}

export const carouselItems = (language: Language): LocalCarouselRec[] =>
  list.flatMap((carousel, at) => items(carousel, at, language));
