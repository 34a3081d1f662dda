import type { Language } from '../../model/Language.ts';
import { MainPageOrderStrRec } from '../../model/offers/MainPageOrderStrRec.ts';
import { dateTime, integer, list, optional } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalCarouselRec } from '../../store/offers/LocalCarousel.ts';
import { LocalCarouselHeaderRec } from '../../store/offers/LocalCarouselHeader.ts';

export const ServerDataSync_7_Carousel_new = serverCall('Zivrana_Sync/ActionServerDataSync_7_Carousel_new', {
  version: '6jjexgxBT1OKx5L1w5yPVA',
  inputs: { CarouselCacheRefresh: dateTime(), LanguageId: integer<Language>() },
  outputs: {
    SyncValidityCarousel: integer(),
    Carousel: optional(list(LocalCarouselRec)),
    CarouselHeader: optional(list(LocalCarouselHeaderRec)),
    MainPageOrder: list(MainPageOrderStrRec),
    SyncValidityMainPageOrder: integer(7200),
  },
});
