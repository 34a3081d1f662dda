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

const logShowAll = (all_id: 'QORM' | 'JFY' | 'Karuzela') =>
  AddAnalyticsLog('WszystkieButton', { all_button: 'true', all_id });

const QormMainOnClick = (LocalQorm: LocalQormRec) => {
  SaveEvent({
    CustomerEventTypeId: CustomerEventsType.userclicked,
    Message: 'QORM offer check',
    ActionId: LocalQorm.ActionId,
    SPPId: LocalQorm.SppId,
    SAPIndex: LocalQorm.SapIndex,
    CustomerEventOfferType: CustomerEventOfferType.qorm,
  });
  return toOffer(LocalQorm, OfferTypePage.Qorm, true);
};

const QormMainShowAll = () => {
  logShowAll('QORM');
  return to(ProductListMayInterestYou);
};

const J4UMainShowAll = () => {
  logShowAll('JFY');
  return to(Vidi4ZozProductList);
};

const J4UMainSpecialClick = (IsJolterama2: boolean) => {
  AddAnalyticsLog('jolterama_click', { jolterama: 'true' });
  return to(ShakeIt, { IsJolterama2 });
};

const J4UMainTimerEnd = () => OfflineDataSync_BySyncUnit('J4Y');

const CarouselMainWidget_ShowAll = (CarouselId: number, Title: string) => {
  logShowAll('Karuzela');
  return to(CarouselList, { CarouselId, Title });
};

const LeafletMainSelectedLeaflet = (LeafletVersionId: number) =>
  to(LeafletDetails, { LeafletVersionId, IsBackToHome: true });

/** Every list of offers, and where their tiles lead. */
export const HomeOffers = () => (
  <MainScreenOrdering
    MainScreenOrderJSON={Zivrana.MainPageOrder.value}
    tryAgain={fetchEverything}
    J4UCardClick={(offer) => toOffer(offer, OfferTypePage.J4y, true)}
    J4USpecialClick={J4UMainSpecialClick}
    J4UShowAll={J4UMainShowAll}
    J4UTimerEnd={J4UMainTimerEnd}
    QormClick={QormMainOnClick}
    QormShowAll={QormMainShowAll}
    CarouselMainImageClick={(ExternalURL) => (ExternalURL ? openExternal(ExternalURL) : undefined)}
    CarouselShowAll={CarouselMainWidget_ShowAll}
    CarouselShowDetails={(offer) => toOffer(offer, OfferTypePage.Carousel, true)}
    LeafletSelected={LeafletMainSelectedLeaflet}
  />
);
