import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventOfferType } from '../../model/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/CustomerEventsType.ts';
import type { OfferType } from '../../model/OfferType.ts';
import { OfferTypePage } from '../../model/OfferTypePage.ts';
import { openOffer } from '../openOfferScreens.ts';

const families = {
  [OfferTypePage.J4y]: CustomerEventOfferType.j4y,
  [OfferTypePage.Qorm]: CustomerEventOfferType.qorm,
  [OfferTypePage.Carousel]: CustomerEventOfferType.carousel,
};

interface Offer {
  OfferType: OfferType;
  SppId: number;
  ActionId: number;
}

/** Notes that the shopper has chosen an offer from a list. */
export function noteChoice({ ActionId, SppId }: Offer, Type: keyof typeof families, Message: string): void {
  SaveEvent({
    CustomerEventTypeId: CustomerEventsType.userclicked,
    Message,
    ActionId,
    SPPId: SppId,
    CustomerEventOfferType: families[Type],
  });
}

export function openListedOffer(offer: Offer, Type: keyof typeof families, Message: string) {
  noteChoice(offer, Type, Message);
  return openOffer(offer, Type, false);
}
