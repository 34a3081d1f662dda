import {
  LocalLoyalityWallet,
  type LocalLoyalityWalletRec,
} from '../../src/phoneData/content/LocalLoyalityWallet.ts';
import { LocalLeafletOffers } from '../../src/phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../src/phoneData/leaflets/LocalSearchCategory.ts';
import { LocalCarouselHeader } from '../../src/phoneData/offers/LocalCarouselHeader.ts';
import type { Table } from '../../src/runtime/database/table.ts';

// These take what the back end has sent, in place of all that the phone had, as the app's `SaveJ4y` in `src/sync/` does.
// `phoneData/saving.ts` leaves other rows.

const replacing =
  <Row extends object>(table: Table<Row>) =>
  (received: readonly Row[]) =>
    table.replaceAll(received);

export const SaveCarouselHeader = replacing(LocalCarouselHeader);
export const SaveSearchCategory = replacing(LocalSearchCategory);
export const SaveLeafletOffer = replacing(LocalLeafletOffers);

export const SaveLoyalityWallet = (
  LocalLoyalityWalletList: readonly { LocalLoyalityWallet: LocalLoyalityWalletRec }[],
) => LocalLoyalityWallet.replaceAll(LocalLoyalityWalletList.map((wallet) => wallet.LocalLoyalityWallet));
