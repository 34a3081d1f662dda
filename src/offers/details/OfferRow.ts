import type { LocalLeafletOffersRec } from '../../store/leaflets/LocalLeafletOffers.ts';
import type { LocalCarouselRec } from '../../store/offers/LocalCarousel.ts';
import type { LocalJ4yRec } from '../../store/offers/LocalJ4y.ts';
import type { LocalQormRec } from '../../store/offers/LocalQorm.ts';

type AnyOffer = LocalJ4yRec & LocalQormRec & LocalCarouselRec & LocalLeafletOffersRec;
/** What every list keeps of an offer. */
type CommonColumns = Pick<LocalJ4yRec, keyof LocalJ4yRec & keyof LocalQormRec & keyof LocalCarouselRec>;

/** An offer of any list. What only some lists keep may be missing. */
export type OfferRow = CommonColumns & Partial<AnyOffer>;
