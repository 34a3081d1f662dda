import { LocalCustomerActivity } from './activity/LocalCustomerActivity.ts';
import { LocalHouseholdInvitation } from './content/LocalHouseholdInvitation.ts';
import { LocalLastSync } from './content/LocalLastSync.ts';
import { LocalLoyalityWallet } from './content/LocalLoyalityWallet.ts';
import { LocalLocayaltyActionContent, LocalLoyaltyAction } from './content/LocalLoyaltyAction.ts';
import { LocalMapsStore, LocalMapsStore2 } from './content/LocalMapsStore2.ts';
import { LocalNotification } from './content/LocalNotification.ts';
import { LocalPhoneCountry } from './content/LocalPhoneCountry.ts';
import { LocalStaticContent } from './content/LocalStaticContent.ts';
import { LocalCustomer } from './customer/LocalCustomer.ts';
import { LocalCustomerEvent } from './events/LocalCustomerEvent.ts';
import { LocalLeaflet } from './leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from './leaflets/LocalLeafletGallery.ts';
import { LocalLeafletOffers } from './leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from './leaflets/LocalSearchCategory.ts';
import { LocalCarousel } from './offers/LocalCarousel.ts';
import { LocalCarouselHeader } from './offers/LocalCarouselHeader.ts';
import { LocalJ4y } from './offers/LocalJ4y.ts';
import { LocalQorm } from './offers/LocalQorm.ts';

/** Every table of the phone's database. The chain's shops have their code in `src/stores/`. */
export const tables = [
  LocalCustomer,
  LocalJ4y,
  LocalQorm,
  LocalCarouselHeader,
  LocalCarousel,
  LocalLeaflet,
  LocalLeafletGallery,
  LocalLeafletOffers,
  LocalNotification,
  LocalHouseholdInvitation,
  LocalLoyalityWallet,
  LocalMapsStore2,
  LocalMapsStore,
  LocalLoyaltyAction,
  LocalLocayaltyActionContent,
  LocalStaticContent,
  LocalSearchCategory,
  LocalPhoneCountry,
  LocalLastSync,
  LocalCustomerEvent,
  LocalCustomerActivity,
] as const;

/** A logout empties these, so it tells the back end first what was changed in them (`owes`). */
export const tablesOfCustomer = tables.filter(({ belongsTo }) => belongsTo === 'customer');
