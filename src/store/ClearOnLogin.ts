/*
 * Clears the tables and caches one after the other, each step waiting for the one before. A step
 * that fails rejects the whole call: what came before stays empty, and what follows keeps its old
 * rows.
 */
import { LocalHouseholdInvitation_Clear } from './content/LocalHouseholdInvitation.ts';
import { LocalLoyaltyAction } from './content/LocalLoyaltyAction.ts';
import { ClearInAppNotification } from './content/LocalNotification.ts';
import { ClearAllStaticContent } from './content/LocalStaticContent.ts';
import { LocalCustomerEvent } from './events/LocalCustomerEvent.ts';
import { LocalLeaflet } from './leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from './leaflets/LocalLeafletGallery.ts';
import { ClearSearchCategory } from './leaflets/LocalSearchCategory.ts';
import { ClearAllOffers } from './offers/ClearAllOffers.ts';
import { ClearCarousel } from './offers/LocalCarousel.ts';
import { ClearCarouselHeader } from './offers/LocalCarouselHeader.ts';

/** Empties what a sign-in brings anew. */
export async function ClearOnLogin(): Promise<void> {
  // Callers have to wait for the end before they store new data, or a later step could delete rows
  // that have just arrived.
  await LocalHouseholdInvitation_Clear();
  await ClearSearchCategory();
  await LocalCustomerEvent.deleteAll();
  await LocalLeaflet.deleteAll();
  await LocalLeafletGallery.deleteAll();
  await ClearInAppNotification();
  await LocalLoyaltyAction.deleteAll();
  await ClearCarousel();
  await ClearCarouselHeader();
  await ClearAllOffers();
  await ClearAllStaticContent();
}
