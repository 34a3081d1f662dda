import type { LocalLeafletOffersRec } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import type { LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import type { LocalJ4yRec } from '../../phoneData/offers/LocalJ4y.ts';
import type { LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';

type AnyOffer = LocalJ4yRec & LocalQormRec & LocalCarouselRec & LocalLeafletOffersRec;
/** What every list keeps of an offer. */
type CommonColumns = Pick<LocalJ4yRec, keyof LocalJ4yRec & keyof LocalQormRec & keyof LocalCarouselRec>;

/** An offer of any list. What only some lists keep may be missing. */
export type OfferRow = CommonColumns & Partial<AnyOffer>;
