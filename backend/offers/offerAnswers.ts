import { languageOf } from '../../src/model/Language.ts';
import { ServerDataSync_MainPageOrder } from '../../src/sync/units/OffliceDataSync_MainPageOrder.ts';
import { ServerDataSync_2_J4y } from '../../src/sync/units/OfflineDataSyncProc_2_J4y.ts';
import { ServerDataSync_3_QORM } from '../../src/sync/units/OfflineDataSyncProc_3_QORM.ts';
import { ServerDataSync_7_Carousel_new } from '../../src/sync/units/OfflineDataSyncProc_7_Carousel.ts';
import { answer } from '../answer.ts';
import { customerOf, sharesOf } from '../customers/customers.ts';
import { signedIn } from '../sessions.ts';
import { carouselHeaders, carouselItems } from './carouselRows.ts';
import { homePageOrder } from './homePageOrder.ts';
import { interestingOffers } from './interestingOffers.ts';
import { personalOffers } from './personalOffers.ts';

const halfAnHour = 1800;
const hour = 3600;

answer(ServerDataSync_2_J4y, (_, session) => {
  const customer = customerOf(session);
  const { personalOffers: count } = sharesOf(customer);
  return {
    J4y: personalOffers(customer.id, count, languageOf(customer.locale)),
    SyncValidityJ4y: halfAnHour,
  };
});

answer(ServerDataSync_3_QORM, (_, session) => {
  const { locale, tobacco } = customerOf(session);
  return { Qorm: interestingOffers(languageOf(locale), tobacco === 'agreed'), SyncValidityQorm: hour };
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
  return { Result: homePageOrder };
});
