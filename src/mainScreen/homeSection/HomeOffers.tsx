/*
 * Joins the lists of offers on the home section to the screens behind them. `MainScreenOrdering`
 * gets the order from `Zivrana.MainPageOrder` and calls one of these handlers on a tap. Most
 * handlers record the tap first and then return what `to` or `toOffer` gives, so the caller
 * receives the way onward. Two of them fetch data instead of leading anywhere.
 */
import { AddAnalyticsLog } from '../../common/analytics/AddAnalyticsLog.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { CustomerEventOfferType } from '../../model/events/CustomerEventOfferType.ts';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { MainScreenOrdering } from '../../offers/onHome/MainScreenOrdering.tsx';
import { toOffer } from '../../offers/toOffer.ts';
import type { LocalQormRec } from '../../phoneData/offers/LocalQorm.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { openExternal } from '../../platform/app/openExternal.ts';
import { to } from '../../runtime/navigation/navigation.ts';
import { LeafletDetails } from '../../screens/leaflets.ts';
import {
  CarouselList,
  ProductListMayInterestYou,
  ShakeIt,
  Vidi4ZozProductList,
} from '../../screens/offers.ts';
import { OfflineDataSync_BySyncUnit } from '../../sync/OfflineDataSync_BySyncUnit.ts';
import { fetchEverything } from './pullDown.ts';

/**
 * The lists share one event and differ only in `all_id`, so a further list needs an id of its own
 * to be told apart.
 */
const logShowAll = (all_id: 'QORM' | 'JFY' | 'Karuzela') =>
  AddAnalyticsLog('WszystkieButton', { all_button: 'true', all_id });

/**
 * The event carries both `ActionId` and `SppId` of the tapped offer. It is not awaited, so the way
 * to the offer does not wait for it.
 */
const openInterestingOffer = (LocalQorm: LocalQormRec) => {
  SaveEvent({
    CustomerEventTypeId: CustomerEventsType.userclicked,
    Message: 'QORM offer check',
    ActionId: LocalQorm.ActionId,
    SPPId: LocalQorm.SppId,
    CustomerEventOfferType: CustomerEventOfferType.qorm,
  });
  return toOffer(LocalQorm, OfferTypePage.Qorm, true);
};

const showInterestingOffers = () => {
  logShowAll('QORM');
  return to(ProductListMayInterestYou);
};

const showPersonalOffers = () => {
  logShowAll('JFY');
  return to(Vidi4ZozProductList);
};

/**
 * Both kinds of the game log the same event. Which one it was goes only to the screen.
 */
const openGame = (IsJolterama2: boolean) => {
  AddAnalyticsLog('jolterama_click', { jolterama: 'true' });
  return to(ShakeIt, { IsJolterama2 });
};

/**
 * When the timer of the personal offers ends, just their unit is synchronised. `tryAgain` below
 * uses `fetchEverything` instead.
 */
const refreshPersonalOffers = () => OfflineDataSync_BySyncUnit('J4Y');

/**
 * The log says only that some carousel was opened. The number and the title go to the screen, not
 * into the event.
 */
const showCarousel = (CarouselId: number, Title: string) => {
  logShowAll('Karuzela');
  return to(CarouselList, { CarouselId, Title });
};

const openLeaflet = (LeafletVersionId: number) =>
  to(LeafletDetails, { LeafletVersionId, IsBackToHome: true });

/** Every list of offers, and where their tiles lead. */
export const HomeOffers = () => (
  <MainScreenOrdering
    MainScreenOrderJSON={Zivrana.MainPageOrder.value}
    tryAgain={fetchEverything}
    J4UCardClick={(offer) => toOffer(offer, OfferTypePage.J4y, true)}
    J4USpecialClick={openGame}
    J4UShowAll={showPersonalOffers}
    J4UTimerEnd={refreshPersonalOffers}
    QormClick={openInterestingOffer}
    QormShowAll={showInterestingOffers}
    CarouselMainImageClick={(ExternalURL) => (ExternalURL ? openExternal(ExternalURL) : undefined)}
    CarouselShowAll={showCarousel}
    CarouselShowDetails={(offer) => toOffer(offer, OfferTypePage.Carousel, true)}
    LeafletSelected={openLeaflet}
  />
);
