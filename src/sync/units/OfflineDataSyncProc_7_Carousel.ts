import { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import type { Language } from '../../model/configuration/Language.ts';
import { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { LocalCarousel, LocalCarouselRec } from '../../phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader, LocalCarouselHeaderRec } from '../../phoneData/offers/LocalCarouselHeader.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { dateTime, integer, list } from '../../runtime/values/fields.ts';
import { syncProcedure } from '../queue/syncProcedure.ts';
import { everything, syncUnit } from '../queue/syncUnit.ts';
import { validities } from '../queue/validities.ts';
import { Set_Client_MainPageOrder } from '../rows/Set_Client_MainPageOrder.ts';

export const ServerDataSync_7_Carousel_new = serverCall('Zivrana_Sync/ActionServerDataSync_7_Carousel_new', {
  inputs: { CarouselCacheRefresh: dateTime(), LanguageId: integer<Language>() },
  outputs: {
    SyncValidityCarousel: integer(),
    Carousel: list(LocalCarouselRec),
    CarouselHeader: list(LocalCarouselHeaderRec),
    MainPageOrder: list(MainPageOrderStrRec),
    SyncValidityMainPageOrder: integer(7200),
  },
});

const OfflineDataSync_7_Carousel = syncUnit({
  timedAs: MainSyncUnit.Carousel,
  validity: 'SyncValidityCarousel',
  isInLanguage: 'named',
  isForced: () => Zivrana.IsRefreshCarouselCache.peek(),
  table: LocalCarousel,
  ask: () =>
    ServerDataSync_7_Carousel_new({
      CarouselCacheRefresh: everything,
      LanguageId: Zivrana.LanguageId.peek(),
    }),
  async write({ Carousel, CarouselHeader, ...order }) {
    // The headers come first: their pictures stand before the offers, which would push later ones out of sight.
    await LocalCarouselHeader.replaceAll(CarouselHeader);
    await LocalCarousel.replaceAll(Carousel);
    Set_Client_MainPageOrder(order.MainPageOrder);
    validities.SyncValidityMainPageOrder.renew(order.SyncValidityMainPageOrder);
    Zivrana.IsRefreshCarouselCache.value = false;
  },
});

/** The home screen's carousels, their headers in the app's language, and the order of all its sections. */
export const OfflineDataSyncProc_7_Carousel = syncProcedure({
  semaphore: Zivrana.IsSemaphoreCarousel,
  inProgress: Zivrana.IsSynchronizeCarousel,
  toggle: FeatureToggle.Carousels,
  run: OfflineDataSync_7_Carousel,
});
