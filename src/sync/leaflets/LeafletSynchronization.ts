import type { Language } from '../../model/configuration/Language.ts';
import { LocalLeaflet } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletOffers } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../phoneData/leaflets/LocalSearchCategory.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { dateTime, integer } from '../../runtime/values/fields.ts';
import { background } from '../../runtime/work/run.ts';
import { queueIsEmpty } from '../queue/syncQueue.ts';
import { everything, syncUnit } from '../queue/syncUnit.ts';
import { downloadMissingPictures } from './DownloadLeafletImages.ts';
import { LeafletOffersPrepare } from './LeafletOffersPrepare.ts';
import { LeafletSyncStructRec } from './LeafletSyncStructRec.ts';
import { SaveLeaflets } from './SaveLeaflets.ts';

export const ServerDataSync_Leaflet = serverCall('Zivrana_Sync/ActionServerDataSync_Leaflet', {
  inputs: { LeafletCacheRefresh: dateTime(), LanguageId: integer<Language>() },
  outputs: { LeafletSync: LeafletSyncStructRec, SyncValidityLeaflet: integer() },
});

const OfflineDataSync_Leaflet = syncUnit({
  validity: 'SyncValidityLeaflet',
  isInLanguage: 'named',
  table: LocalLeaflet,
  ask: () =>
    ServerDataSync_Leaflet({ LeafletCacheRefresh: everything, LanguageId: Zivrana.LanguageId.peek() }),
  async write({ LeafletSync: { Leaflet, SearchCategory, Spp, Action } }) {
    await SaveLeaflets(Leaflet);
    // The language's own synchronisation brings the categories too.
    if (SearchCategory.length) await LocalSearchCategory.replaceAll(SearchCategory);
    await LocalLeafletOffers.replaceAll(LeafletOffersPrepare(Action, Spp));
  },
});

/** Brings the leaflets. Their many pictures follow when the queue is empty. */
export async function LeafletSynchronization(): Promise<void> {
  await OfflineDataSync_Leaflet();
  background('leaflet pictures', () => queueIsEmpty().then(downloadMissingPictures));
}
