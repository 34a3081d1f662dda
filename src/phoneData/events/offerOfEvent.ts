import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { LocalCarousel, LocalCarouselRec } from '../offers/LocalCarousel.ts';
import { LocalJ4y, LocalJ4yRec } from '../offers/LocalJ4y.ts';
import { LocalQorm, LocalQormRec } from '../offers/LocalQorm.ts';
import type { EventStructRec } from './EventStructRec.ts';
import type { LocalCustomerEventRec } from './LocalCustomerEvent.ts';

type OfferRow = LocalJ4yRec & Partial<LocalQormRec & LocalCarouselRec>;
type Condition = { SppId: number } | { ActionId: number };

const findOffer = {
  [CustomerEventOfferType.qorm]: async (where: Condition) =>
    (await LocalQorm.rows({ where, limit: 1 }))[0] ?? LocalQormRec(),
  [CustomerEventOfferType.j4y]: async (where: Condition) =>
    (await LocalJ4y.rows({ where, limit: 1 }))[0] ?? LocalJ4yRec(),
  [CustomerEventOfferType.carousel]: async (where: Condition) =>
    (await LocalCarousel.rows({ where, limit: 1 }))[0] ?? LocalCarouselRec(),
};

/** What the event's row keeps of the offer that the event names. */
export async function offerOfEvent(event: EventStructRec): Promise<Partial<LocalCustomerEventRec>> {
  const { CustomerEventOfferType: list, SPPId, ActionId } = event;
  if (!list || !Object.hasOwn(findOffer, list) || !(SPPId || ActionId)) return {};
  const offer = (await findOffer[list](SPPId ? { SppId: SPPId } : { ActionId })) as OfferRow;
  const { OffersStartDate, OffersEndDate } = offer;
  return {
    PromotionTagTopLine: offer.TagTopLine,
    PromotionTagBottomLine: offer.TagBottomLine,
    OfferIdExt: offer.OfferIdExt,
    PromofileName: offer.PromoFileName,
    LeafletId: offer.LeafletId,
    LeafletWeekName: offer.LeafletWeekName,
    ...(SPPId
      ? { OffersStartDate, OffersEndDate }
      : { ActionStartDate: OffersStartDate, ActionEndDate: OffersEndDate }),
  };
}
