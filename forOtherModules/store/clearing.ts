import { sql } from '../../src/runtime/database/sql.ts';
import { now } from '../../src/runtime/values/dateTime.ts';
import { LocalHouseholdInvitation } from '../../src/store/content/LocalHouseholdInvitation.ts';
import { LocalLastSync } from '../../src/store/content/LocalLastSync.ts';
import { LocalLoyalityWallet } from '../../src/store/content/LocalLoyalityWallet.ts';
import {
  LocalLocayaltyActionContent,
  LocalLoyaltyAction,
} from '../../src/store/content/LocalLoyaltyAction.ts';
import { LocalMapsStore } from '../../src/store/content/LocalMapsStore2.ts';
import { LocalNotification } from '../../src/store/content/LocalNotification.ts';
import { LocalStaticContent } from '../../src/store/content/LocalStaticContent.ts';
import { LocalCustomerEvent } from '../../src/store/events/LocalCustomerEvent.ts';
import { LocalLeaflet } from '../../src/store/leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from '../../src/store/leaflets/LocalLeafletGallery.ts';
import { LocalLeafletOffers } from '../../src/store/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../src/store/leaflets/LocalSearchCategory.ts';
import { RemoveLocalLeaflet, removeLeafletPictures } from '../../src/store/leaflets/leafletActions.ts';
import { LocalCarousel } from '../../src/store/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../src/store/offers/LocalCarouselHeader.ts';
import { LocalJ4y } from '../../src/store/offers/LocalJ4y.ts';
import { LocalQorm } from '../../src/store/offers/LocalQorm.ts';

/** Empties tables in this order. When one cannot be emptied, those after it keep their rows. */
const emptying =
  (...tables: readonly { deleteAll(): Promise<void> }[]) =>
  async () => {
    for (const table of tables) await table.deleteAll();
  };

export const ClearJ4y = emptying(LocalJ4y);
export const ClearQorm = emptying(LocalQorm);
export const ClearCarousel = emptying(LocalCarousel);
export const ClearCarouselHeader = emptying(LocalCarouselHeader);
export const ClearLeafletOffers = emptying(LocalLeafletOffers);
/** All but the carousels. */
export const ClearAllOffers = emptying(LocalQorm, LocalJ4y, LocalLeafletOffers);
export const ClearSearchCategory = emptying(LocalSearchCategory);
export const ClearAllStaticContent = emptying(LocalStaticContent);
export const ClearInAppNotification = emptying(LocalNotification);
export const Delete_AllLocalLoyaltyAction = emptying(LocalLoyaltyAction, LocalLocayaltyActionContent);
export const DeleteAllLocalLoyalityWallet = emptying(LocalLoyalityWallet);
export const CleareLastSync = emptying(LocalLastSync);
/** The table that held the stores before. The stores of today stay. */
export const ClearMapStores = emptying(LocalMapsStore);

export async function ClearLocalLeaflets(): Promise<void> {
  await emptying(LocalLeafletGallery, LocalLeaflet)();
  await removeLeafletPictures();
}

/** Removes the leaflets whose publication has ended. */
export async function DeleteLocalLeafletByPublicationDate(): Promise<void> {
  const ended = await LocalLeaflet.rows({ where: sql`${LocalLeaflet.column.PublicationEndDate} < ${now()}` });
  for (const { Id } of ended) await RemoveLocalLeaflet(Id);
}

/** What a sign-in brings anew. The customer, the wallets and the texts of the loyalty action stay. */
export const ClearOnLogin = emptying(
  ...[LocalHouseholdInvitation, LocalSearchCategory, LocalCustomerEvent, LocalLeaflet, LocalLeafletGallery],
  ...[LocalNotification, LocalLoyaltyAction, LocalCarousel, LocalCarouselHeader],
  ...[LocalQorm, LocalJ4y, LocalLeafletOffers, LocalStaticContent],
);
