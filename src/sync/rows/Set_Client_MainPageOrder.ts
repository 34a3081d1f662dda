import type { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';

/** Two orders are compared as texts. */
export const mainPageOrderText = (order: readonly MainPageOrderStrRec[]) =>
  JSON.stringify(
    order.map(({ MainPageOederTypeId, CarouselId, Order }) => ({ MainPageOederTypeId, CarouselId, Order })),
  );

/** Keeps the order of the home screen's sections. A new order may name a carousel that the phone lacks. */
export function Set_Client_MainPageOrder(order: readonly MainPageOrderStrRec[]): void {
  const MainPageOrder = mainPageOrderText(order);
  if (MainPageOrder !== Zivrana.MainPageOrder.peek()) Zivrana.IsRefreshCarouselCache.value = true;
  Zivrana.MainPageOrder.value = MainPageOrder;
}
