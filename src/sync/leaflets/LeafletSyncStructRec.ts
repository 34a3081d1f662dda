import { LeafleatStructRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletOffersRec } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategoryRec } from '../../phoneData/leaflets/LocalSearchCategory.ts';
import { list } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A product at a price, and a promotion action, as a leaflet shows them. */
export const SynchronizationSppRec = record('SynchronizationSppRec', LocalLeafletOffersRec.fields);
export const SynchronizationActionRec = record('SynchronizationActionRec', LocalLeafletOffersRec.fields);
export type SynchronizationSppRec = RecordOf<typeof SynchronizationSppRec>;
export type SynchronizationActionRec = RecordOf<typeof SynchronizationActionRec>;

/** All leaflets of the day with everything in them. */
export const LeafletSyncStructRec = record('LeafletSyncStructRec', {
  Leaflet: list(LeafleatStructRec),
  SearchCategory: list(LocalSearchCategoryRec),
  Spp: list(SynchronizationSppRec),
  Action: list(SynchronizationActionRec),
});
export type LeafletSyncStructRec = RecordOf<typeof LeafletSyncStructRec>;
