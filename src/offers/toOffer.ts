import { OfferType } from '../model/offers/OfferType.ts';
import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { to } from '../runtime/navigation/navigation.ts';
import type { Way } from '../runtime/work/Way.ts';
import { ActionPage, SppPage } from '../screens/offers.ts';

interface Offer {
  OfferType: OfferType | '';
  SppId: number;
  ActionId: number;
}

/** A mere picture has no page. */
export const hasPage = ({ OfferType: kind }: Pick<Offer, 'OfferType'>) => kind !== OfferType.StaticContent;

/** Leads to the page of an offer, read from the list that `Type` names. */
export function toOffer(offer: Offer, Type: OfferTypePage, IsOpenFromHome: boolean): Way | undefined {
  const { SppId, ActionId } = offer;
  if (offer.OfferType === OfferType.Spp) return to(SppPage, { SppId, Type, IsOpenFromHome });
  return hasPage(offer) ? to(ActionPage, { ActionId, Type, IsOpenFromHome }) : undefined;
}
