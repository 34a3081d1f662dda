import type { Language } from '../../src/model/Language.ts';
import { OfferType } from '../../src/model/OfferType.ts';
import { LocalCarouselRec } from '../../src/store/offers/LocalCarousel.ts';
import { LocalCarouselHeaderRec } from '../../src/store/offers/LocalCarouselHeader.ts';
import { dateOf, daysOfWeek, thisWeek, turnOf } from '../calendar.ts';
import { type Both, inLanguage } from '../inLanguage.ts';
import type { Banner } from '../pictures/banner.ts';
import { croissant, loaf } from '../pictures/drawings/bakery.ts';
import { eggs } from '../pictures/drawings/dairy.ts';
import { citrus, grapes, watermelon } from '../pictures/drawings/fruit.ts';
import { blocks, bowl, mug, plant, sponges } from '../pictures/drawings/household.ts';
import { sausages, steak } from '../pictures/drawings/meat.ts';
import { bubbles, cocoa, paw, snowflake } from '../pictures/drawings/motifs.ts';
import { bag, bar, flask, tub } from '../pictures/drawings/packs.ts';
import { grill } from '../pictures/drawings/places.ts';
import { pictureOf } from '../pictures/pictureOf.ts';
import { forSale } from '../products/products.ts';
import type { ShelfName } from '../products/shelves.ts';
import { money } from '../products/size.ts';
import { dealOf, lowestPrice, productOffer } from './productOffer.ts';
import { promotionOffer } from './promotionOffer.ts';
import type { PromotionName } from './promotions.ts';

interface Carousel extends Banner {
  shelves: readonly ShelfName[];
  promotion: PromotionName;
  /** Opens when the first picture is tapped. */
  opens?: string;
}

export const carousels = {
  breakfast: {
    headline: ['Śniadanie mistrzów', 'A champion’s breakfast'],
    colours: ['#b4690f', '#f0b040'],
    shows: [mug(), croissant, eggs],
    shelves: ['bread', 'eggs', 'coffee'],
    promotion: 'coffeeBreak',
  },
  market: {
    headline: ['Prosto z rynku', 'Fresh from the market'],
    below: ['owoce i warzywa', 'fruit and vegetables'],
    colours: ['#2f7d3f', '#9ac03a'],
    shows: [watermelon, grapes(), citrus()],
    shelves: ['fruit'],
    promotion: 'vegetables',
  },
  grill: {
    headline: ['Czas na grill', 'Time for a barbecue'],
    colours: ['#7a1f1a', '#d8622c'],
    shows: [grill, steak, sausages],
    shelves: ['meat', 'coldCuts'],
    promotion: 'barbecue',
    opens: 'https://zivmora.example/przepisy/grill',
  },
  sweetMoment: {
    headline: ['Słodka chwila', 'A sweet moment'],
    colours: ['#6a1f5a', '#e0608a'],
    shows: [tub('#7cc0ea', { shows: snowflake }), bar('#5b3a8e', { shows: cocoa }), loaf('#6a3b20')],
    shelves: ['sweets', 'cakes'],
    promotion: 'snacks',
  },
  cleanHome: {
    headline: ['Czysty dom', 'A clean home'],
    colours: ['#0f5a80', '#4fb4c4'],
    shows: [flask('#7cc043', { shows: bubbles }), sponges, plant()],
    shelves: ['cleaning', 'home'],
    promotion: 'cleaningWeek',
  },
  family: {
    headline: ['Dla malucha i pupila', 'For babies and pets'],
    colours: ['#2d5f9a', '#7fc0d8'],
    shows: [bag('#b5482f', { shows: paw }), blocks, bowl],
    shelves: ['family', 'pets', 'care'],
    promotion: 'babies',
  },
} satisfies Record<string, Carousel>;

const list = Object.entries(carousels) as [keyof typeof carousels, Carousel][];

export const carouselHeaders = (language: Language): LocalCarouselHeaderRec[] =>
  list.map(([name, { headline, opens = '' }], at) =>
    LocalCarouselHeaderRec({
      Id: at + 1,
      CarouselId: at + 1,
      ImageURL: pictureOf.banner(name, language),
      PublicationStartDate: `${dateOf(daysOfWeek(thisWeek()).start)}T00:00:00`,
      PublicationEndDate: `${dateOf(daysOfWeek(thisWeek()).end)}T23:59:59`,
      Order: at + 1,
      IsActive: true,
      SynchronizationTime: `${dateOf(daysOfWeek(thisWeek()).start)}T00:00:00`,
      LanguageId: language,
      ExternalURL: opens,
      Title: inLanguage(language, headline),
    }),
  );

const saving: Both = ['Oszczędzasz', 'You save'];

/** The items of a carousel: its products, one promotion and one picture without an offer. */
function items([name, carousel]: (typeof list)[number], at: number, language: Language) {
  const CarouselId = at + 1;
  const id = (place: number) => CarouselId * 1000 + place;
  const { turn, ...period } = turnOf(at * 2, 14);
  const sold = forSale.filter(({ shelf }) => carousel.shelves.includes(shelf)).slice(0, 12);
  const goods = sold.map((product, place) => {
    const offer = productOffer(product, dealOf(product, turn), period, language);
    const saved = Math.round((offer.RegularPrice - offer.PromoPrice) * 100);
    return LocalCarouselRec({
      ...offer,
      ...lowestPrice(offer),
      Id: id(place),
      SppId: id(place),
      CarouselId,
      Savings: saved > 300 ? `${inLanguage(language, saving)} ${money(language, saved)}` : '',
    });
  });
  const promotion = LocalCarouselRec({
    ...promotionOffer(carousel.promotion, period, language),
    Id: id(100),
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
  return [...goods, promotion, ...(at % 3 ? [] : [picture])];
}

export const carouselItems = (language: Language): LocalCarouselRec[] =>
  list.flatMap((carousel, at) => items(carousel, at, language));
