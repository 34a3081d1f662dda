import { OfferType } from '../model/OfferType.ts';
import type { OfferTypePage } from '../model/OfferTypePage.ts';
import { openAddress } from '../runtime/navigation.ts';

// Screens of the offers. Whoever shows an offer or a list in part opens the rest here.

const open = (screen: string, inputs: Record<string, string | number | boolean> = {}) => {
  const written = Object.entries(inputs).map(([name, value]) => [
    name,
    typeof value === 'boolean' ? (value ? 'True' : 'False') : String(value),
  ]);
  return openAddress(`/Zivrana/${screen}?${new URLSearchParams(written)}`);
};

interface Offer {
  OfferType: OfferType;
  SppId: number;
  ActionId: number;
}

/** Opens the page of an offer, read from the list that `Type` names. A mere picture has none. */
export async function openOffer(offer: Offer, Type: OfferTypePage, IsOpenFromHome: boolean): Promise<void> {
  const { SppId, ActionId } = offer;
  if (offer.OfferType === OfferType.Spp) await open('SppPage', { SppId, Type, IsOpenFromHome });
  if (offer.OfferType === OfferType.Action) await open('ActionPage', { ActionId, Type, IsOpenFromHome });
}

interface Visit {
  /** The customer's store. */
  StoreId: number;
  /** How many messages are unread. */
  NotificationsCount: number;
}

export const openPersonalOffers = (visit: Visit) => open('Vidi4ZozProductList', { ...visit });

export const openInterestingOffers = () => open('ProductListMayInterestYou');

export const openCarousel = (carousel: Visit & { CarouselId: number; Title: string }) =>
  open('CarouselList', { ...carousel });

export const openLeaflet = (leaflet: {
  LeafletVersionId: number;
  InitialStoreId: number;
  NotificationsListLenth: number;
  IsBackToHome: boolean;
}) => open('LeafletDetails', leaflet);

export const openShakeGame = (IsJolterama2: boolean) => open('ShakeIt', { IsJolterama2 });
