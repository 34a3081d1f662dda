import {
  LocalLoyalityWallet,
  type LocalLoyalityWalletRec,
} from '../../src/phoneData/content/LocalLoyalityWallet.ts';
import {
  LocalLocayaltyActionContent,
  type LocalLocayaltyActionContentRec,
  LocalLoyaltyAction,
  type LocalLoyaltyActionRec,
} from '../../src/phoneData/content/LocalLoyaltyAction.ts';
import {
  inNotificationsTurn,
  LocalNotification,
  type LocalNotificationRec,
} from '../../src/phoneData/content/LocalNotification.ts';
import { LocalLeafletOffers } from '../../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { LocalCarousel } from '../../src/phoneData/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import { LocalJ4y } from '../../src/phoneData/offers/LocalJ4y.ts';
import { LocalQorm } from '../../src/phoneData/offers/LocalQorm.ts';
import type { Table } from '../../src/runtime/database/table.ts';

// The app's own synchronisation brings whole tables. These change what they are given, and leave everything else.

const saving =
  <Row extends object>(table: Table<Row>) =>
  (rows: readonly Row[]) =>
    table.createOrUpdateAll(rows);

/** Takes the rows' own `Id`s, not those of their offers or categories. */
const removing =
  <Row extends object>(table: Table<Row>) =>
  (ids: readonly number[]) =>
    table.deleteEach(ids);

export const SaveJ4y = saving(LocalJ4y);
export const SaveQorm = saving(LocalQorm);
export const SaveCarousel = saving(LocalCarousel);
export const SaveCarouselHeaders = saving(LocalCarouselHeader);
export const SaveLeafletOffers = saving(LocalLeafletOffers);
export const SaveSearchCategories = saving(LocalSearchCategory);

export const RemoveJ4y = removing(LocalJ4y);
export const RemoveQorm = removing(LocalQorm);
export const RemoveCarousel = removing(LocalCarousel);
export const RemoveCarouselHeader = removing(LocalCarouselHeader);
export const RemoveLeafletOffers = removing(LocalLeafletOffers);
export const RemoveSearchCategories = removing(LocalSearchCategory);

export const CreateOrUpdate_LocalLoyalityWallet = (
  wallets: readonly { LocalLoyalityWallet: LocalLoyalityWalletRec }[],
) => LocalLoyalityWallet.createOrUpdateAll(wallets.map((wallet) => wallet.LocalLoyalityWallet));

/** The texts keep the `LocalLoyaltyActionId` that they come with. */
export async function Create_LocalLoyaltyAction(
  action: LocalLoyaltyActionRec,
  texts: readonly LocalLocayaltyActionContentRec[] = [],
): Promise<void> {
  await LocalLoyaltyAction.createOrUpdate(action);
  await LocalLocayaltyActionContent.createOrUpdateAll(texts);
}

/** Adds those that the phone does not have. One that is there stays as it is; of two in the list, the first counts. */
export const CreateNotifications = (LocalNotificationList: readonly LocalNotificationRec[]) =>
  inNotificationsTurn(async () => {
    const rows = await LocalNotification.rows({ limit: -1 });
    const known = new Set(rows.map(({ NotificationQueueId }) => NotificationQueueId));
    const isNew = ({ NotificationQueueId }: LocalNotificationRec) =>
      !known.has(NotificationQueueId) && known.add(NotificationQueueId);
    await LocalNotification.createOrUpdateAll(
      LocalNotificationList.filter(isNew).map((row) => ({ ...row, Id: 0 })),
    );
  });
