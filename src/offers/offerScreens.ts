import { OfferType } from '../model/offers/OfferType.ts';
import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { to } from '../runtime/navigation/navigation.ts';
import type { Way } from '../runtime/work/Way.ts';
import {
  ActionPage,
  CarouselList,
  ProductListMayInterestYou,
  ShakeIt,
  SppPage,
  Vidi4ZozProductList,
} from '../screens/offers.ts';

// Screens of the offers. Whoever shows an offer or a list in part opens the rest here.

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

interface Visit {
  /** The customer's store. */
  StoreId: number;
  /** How many messages are unread. */
  NotificationsCount: number;
}

export const toPersonalOffers = (visit: Visit) => to(Vidi4ZozProductList, visit);

export const toInterestingOffers = () => to(ProductListMayInterestYou);

export const toCarousel = (carousel: Visit & { CarouselId: number; Title: string }) =>
  to(CarouselList, carousel);

export const toShakeGame = (IsJolterama2: boolean) => to(ShakeIt, { IsJolterama2 });
