import { integer, longInteger, named, text } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import type { MainPageOrderElementType } from './MainPageOrderStrRec.ts';

/** One section of the home screen, as the phone keeps their order: `MainPageOrder` is a list of these. */
export const MainScreenOrderRec = record('MainScreenOrderRec', {
  MainPageOederTypeId: text<MainPageOrderElementType | ''>(),
  CarouselId: longInteger(),
  Oredr: named('Order', integer()),
});
export type MainScreenOrderRec = RecordOf<typeof MainScreenOrderRec>;
