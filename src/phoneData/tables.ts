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

/**
 * The customer's own data, and what was chosen for them. A logout empties these tables, so it tells the back end
 * first what was changed in them (`logOut.ts`).
 */
export const tablesOfCustomer = [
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
] as const;

/**
 * Data for every customer, and what still has to be sent to the back end. A logout leaves these tables as they are.
 */
const tablesOfPhone = [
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

/** Every table of the phone's database. The chain's shops have their code in `src/stores/`. */
export const tables = [...tablesOfCustomer, ...tablesOfPhone] as const;
