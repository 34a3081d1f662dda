import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { LocalLeafletOffers } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalCarousel } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalJ4y } from '../../phoneData/offers/LocalJ4y.ts';
import { LocalQorm } from '../../phoneData/offers/LocalQorm.ts';
import type { OfferRow } from './OfferRow.ts';
import { isOver } from './period.ts';

type Offer = { SppId: number } | { ActionId: number };

const lists: Record<OfferTypePage, (where: Offer) => Promise<OfferRow[]>> = {
  [OfferTypePage.J4y]: (where) => LocalJ4y.rows({ where }),
  [OfferTypePage.Qorm]: (where) => LocalQorm.rows({ where }),
  [OfferTypePage.Leaflet]: (where) => LocalLeafletOffers.rows({ where }),
  [OfferTypePage.Carousel]: (where) => LocalCarousel.rows({ where }),
};

/** Reads the offer from the first of these lists that has it and in which it is not over. */
export async function findOffer(
  names: readonly (OfferTypePage | '')[],
  offer: Offer,
): Promise<OfferRow | undefined> {
  const known = names.filter((name) => name && Object.hasOwn(lists, name)) as OfferTypePage[];
  // All lists at once: a live query follows only the tables that it reads before its first `await`.
  const found = await Promise.all(known.map((name) => lists[name](offer)));
  return found.flat().find((row) => !isOver(row));
}
