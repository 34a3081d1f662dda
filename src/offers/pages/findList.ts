import type { MainSyncUnit } from '../../model/configuration/MainSyncUnit.ts';
import type { OfferTypePage } from '../../model/offers/OfferTypePage.ts';
import { forNow } from '../../runtime/database/liveQuery.ts';
import { OfflineDataSync_BySyncUnit } from '../../sync/OfflineDataSync_BySyncUnit.ts';
import { resetValidity } from '../../sync/queue/validities.ts';
import { findOffer } from '../details/findOffer.ts';
import { GetTypeAndRefreshLocalData } from './offerPageCalls.ts';

/** The unit that fetches each list. */
const units: Record<OfferTypePage, MainSyncUnit> = {
  J4y: 'J4Y',
  Qorm: 'QORM',
  Leaflet: 'QORM',
  Carousel: 'Carousel',
};

interface Question {
  ActionId: number;
  Type: OfferTypePage | '';
  IsOpenFromHome: boolean;
}

/**
 * Asks the back end which list has the promotion with the customer's terms. An empty name means that it no longer exists. If
 * the phone's copy of the list lacks it, the list is fetched anew.
 */
export async function findList(question: Question): Promise<OfferTypePage | ''> {
  const { OfferTypePageId: list } = await GetTypeAndRefreshLocalData(question);
  if (list && !(await forNow(() => findOffer([list], { ActionId: question.ActionId })))) {
    resetValidity(`SyncValidity${list}`);
    await forNow(() => OfflineDataSync_BySyncUnit(units[list]));
  }
  return list;
}
