/*
 * Registers the answers that fill the phone's offer lists, each sent with the number of seconds it
 * stays valid. Personal and general offers depend on the customer behind the session. Carousels
 * are the same for everyone and follow the language in the request.
 */
import { ServerDataSync_MainPageOrder } from '../../src/sync/units/OffliceDataSync_MainPageOrder.ts';
import { ServerDataSync_2_J4y } from '../../src/sync/units/OfflineDataSyncProc_2_J4y.ts';
import { ServerDataSync_3_QORM } from '../../src/sync/units/OfflineDataSyncProc_3_QORM.ts';
import { ServerDataSync_7_Carousel_new } from '../../src/sync/units/OfflineDataSyncProc_7_Carousel.ts';
import { answer } from '../answer.ts';
import { customerOf } from '../customers/customers.ts';
import { signedIn } from '../sessions.ts';
import { carouselHeaders, carouselItems } from './carouselRows.ts';
import { homePageOrder } from './homePageOrder.ts';
import { offerLists } from './offerLists.ts';

/**
 * Shorter than the hour used for the other lists, as one personal offer changes with each hour.
 */
const halfAnHour = 1800;
const hour = 3600;

answer(ServerDataSync_2_J4y, (_, session) => {
  return { J4y: offerLists.J4y(customerOf(session)), SyncValidityJ4y: halfAnHour };
});

answer(ServerDataSync_3_QORM, (_, session) => {
  return { Qorm: offerLists.Qorm(customerOf(session)), SyncValidityQorm: hour };
});

answer(ServerDataSync_7_Carousel_new, ({ LanguageId }, session) => {
  signedIn(session);
  return {
    Carousel: carouselItems(LanguageId),
    CarouselHeader: carouselHeaders(LanguageId),
    MainPageOrder: homePageOrder,
    SyncValidityCarousel: hour,
  };
});

answer(ServerDataSync_MainPageOrder, (_, session) => {
  signedIn(session);
  // The same array goes out with the carousels, so both answers agree.
  return { Result: homePageOrder };
});
