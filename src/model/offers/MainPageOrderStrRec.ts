import { integer, longInteger, required, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** The kinds of sections on the home screen. */
export const MainPageOrderElementType = {
  J4y: 'J4y',
  Qorm: 'Qorm',
  Carousel: 'Carousel',
  Leaflet: 'Leaflet',
} as const;
export type MainPageOrderElementType =
  (typeof MainPageOrderElementType)[keyof typeof MainPageOrderElementType];

/** One section of the home screen, in the back end's order. */
export const MainPageOrderStrRec = record('MainPageOrderStrRec', {
  MainPageOederTypeId: required(text<MainPageOrderElementType | ''>()),
  /** The carousel that a carousel's section shows. */
  CarouselId: longInteger(),
  Order: integer(),
});
export type MainPageOrderStrRec = RecordOf<typeof MainPageOrderStrRec>;
