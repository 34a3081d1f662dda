import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import type { OfferType } from '../../model/offers/OfferType.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { toOffer } from '../toOffer.ts';

const families = {
  [OfferTypePage.J4y]: CustomerEventOfferType.j4y,
  [OfferTypePage.Qorm]: CustomerEventOfferType.qorm,
  [OfferTypePage.Carousel]: CustomerEventOfferType.carousel,
};

interface Offer {
  OfferType: OfferType | '';
  SppId: number;
  ActionId: number;
}

/** Leads to the page of an offer that the shopper has chosen from a list, and reports the tap. */
export function toListedOffer(offer: Offer, Type: keyof typeof families, Message: string) {
  SaveEvent({
    CustomerEventTypeId: CustomerEventsType.userclicked,
    Message,
    ActionId: offer.ActionId,
    SPPId: offer.SppId,
    CustomerEventOfferType: families[Type],
  });
  return toOffer(offer, Type, false);
}
