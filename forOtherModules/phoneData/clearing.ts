import { LocalHouseholdInvitation } from '../../src/phoneData/content/LocalHouseholdInvitation.ts';
import { LocalLastSync } from '../../src/phoneData/content/LocalLastSync.ts';
import { LocalLoyalityWallet } from '../../src/phoneData/content/LocalLoyalityWallet.ts';
import {
  LocalLocayaltyActionContent,
  LocalLoyaltyAction,
} from '../../src/phoneData/content/LocalLoyaltyAction.ts';
import { LocalMapsStore } from '../../src/phoneData/content/LocalMapsStore2.ts';
import { LocalNotification } from '../../src/phoneData/content/LocalNotification.ts';
import { LocalStaticContent } from '../../src/phoneData/content/LocalStaticContent.ts';
import { LocalCustomerEvent } from '../../src/phoneData/events/LocalCustomerEvent.ts';
import { LocalLeaflet } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { LocalLeafletOffers } from '../../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { RemoveLocalLeaflet, removeLeafletPictures } from '../../src/phoneData/leaflets/leafletActions.ts';
import { LocalCarousel } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import { LocalJ4y } from '../../src/phoneData/offers/LocalJ4y.ts';
import { LocalQorm } from '../../src/phoneData/offers/LocalQorm.ts';
import { sql } from '../../src/runtime/database/sql.ts';
import { now } from '../../src/runtime/values/dateTime.ts';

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
