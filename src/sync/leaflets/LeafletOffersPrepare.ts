import { OfferType } from '../../model/offers/OfferType.ts';
import type { LocalLeafletOffersRec } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import type { SynchronizationActionRec, SynchronizationSppRec } from './LeafletSyncStructRec.ts';

/** Makes one list of both kinds. Each kind counts its own ids, so the phone numbers the rows. */
export const LeafletOffersPrepare = (
  ActionList: readonly SynchronizationActionRec[],
  SppList: readonly SynchronizationSppRec[] = [],
): LocalLeafletOffersRec[] => [
  ...ActionList.map((action) => ({ ...action, Id: 0, OfferType: OfferType.Action })),
  ...SppList.map((product) => ({ ...product, Id: 0, OfferType: OfferType.Spp })),
];
