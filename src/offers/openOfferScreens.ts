import { OfferType } from '../model/offers/OfferType.ts';
import type { OfferTypePage } from '../model/offers/OfferTypePage.ts';
import { navigate } from '../runtime/navigation/navigation.ts';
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

/** Opens the page of an offer, read from the list that `Type` names. */
export async function openOffer(offer: Offer, Type: OfferTypePage, IsOpenFromHome: boolean): Promise<void> {
  const { SppId, ActionId } = offer;
  if (offer.OfferType === OfferType.Spp) await navigate(SppPage, { SppId, Type, IsOpenFromHome });
  else if (hasPage(offer)) await navigate(ActionPage, { ActionId, Type, IsOpenFromHome });
}

interface Visit {
  /** The customer's store. */
  StoreId: number;
  /** How many messages are unread. */
  NotificationsCount: number;
}

export const openPersonalOffers = (visit: Visit) => navigate(Vidi4ZozProductList, visit);

export const openInterestingOffers = () => navigate(ProductListMayInterestYou);

export const openCarousel = (carousel: Visit & { CarouselId: number; Title: string }) =>
  navigate(CarouselList, carousel);

export const openShakeGame = (IsJolterama2: boolean) => navigate(ShakeIt, { IsJolterama2 });
