import { OfferType } from '../model/offers/OfferType.ts';
import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { to } from '../runtime/navigation/navigation.ts';
import type { Way } from '../runtime/work/Way.ts';
import { ActionPage, SppPage } from '../screens/offers.ts';
import { type Kind, kindOf } from './details/kindOf.ts';

interface Offer extends Kind {
  ActionId: number;
}

/** A mere picture has no page. */
export const hasPage = ({ OfferType: kind }: Pick<Kind, 'OfferType'>) => kind !== OfferType.StaticContent;

/** Leads to the page of an offer, read from the list that `Type` names. */
export function toOffer(offer: Offer, Type: OfferTypePage, IsOpenFromHome: boolean): Way | undefined {
  const { SppId, ActionId } = offer;
  if (kindOf(offer) === OfferType.Spp) return to(SppPage, { SppId, Type, IsOpenFromHome });
  return hasPage(offer) ? to(ActionPage, { ActionId, Type, IsOpenFromHome }) : undefined;
}
