import {
  MainPageOrderElementType,
  type MainPageOrderStrRec,
} from '../../src/model/offers/MainPageOrderStrRec.ts';

const section = (kind: MainPageOrderElementType, CarouselId = 0) => ({
  MainPageOederTypeId: MainPageOrderElementType[kind],
  CarouselId,
});

/** The order in which the home section shows its lists of offers. */
export const homePageOrder: MainPageOrderStrRec[] = [
  section('J4y'),
  section('Carousel', 1),
  section('Leaflet'),
  section('Qorm'),
  section('Carousel', 2),
  section('Carousel', 3),
  section('Carousel', 4),
  section('Carousel', 5),
  section('Carousel', 6),
].map((one, at) => ({ ...one, Order: at + 1 }));
