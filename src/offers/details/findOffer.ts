import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalLeafletOffers } from '../../store/leaflets/LocalLeafletOffers.ts';
import { LocalCarousel } from '../../store/offers/LocalCarousel.ts';
import { LocalJ4y } from '../../store/offers/LocalJ4y.ts';
import { LocalQorm } from '../../store/offers/LocalQorm.ts';
import type { OfferRow } from './OfferRow.ts';

type Offer = { SppId: number } | { ActionId: number };

const lists: Record<OfferTypePage, (where: Offer) => Promise<OfferRow[]>> = {
  [OfferTypePage.J4y]: (where) => LocalJ4y.rows({ where, limit: 1 }),
  [OfferTypePage.Qorm]: (where) => LocalQorm.rows({ where, limit: 1 }),
  [OfferTypePage.Leaflet]: (where) => LocalLeafletOffers.rows({ where, limit: 1 }),
  [OfferTypePage.Carousel]: (where) => LocalCarousel.rows({ where, limit: 1 }),
};

/** The offer in the list that `Type` names. Undefined when it is not there, or there is no such list. */
export async function findOffer(Type: OfferTypePage | '', offer: Offer): Promise<OfferRow | undefined> {
  return Type && Object.hasOwn(lists, Type) ? (await lists[Type](offer))[0] : undefined;
}
