import { LeafleatStructRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletOffersRec } from '../../phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategoryRec } from '../../phoneData/leaflets/LocalSearchCategory.ts';
import { list, optional } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';

/** A product at a price, and a promotion action, as a leaflet shows them. */
export const SynchronizationSppRec = record('SynchronizationSppRec', LocalLeafletOffersRec.fields);
export const SynchronizationActionRec = record('SynchronizationActionRec', LocalLeafletOffersRec.fields);
export type SynchronizationSppRec = RecordOf<typeof SynchronizationSppRec>;
export type SynchronizationActionRec = RecordOf<typeof SynchronizationActionRec>;

/** All leaflets of the day with everything in them. A list that is left out stays as it is on the phone. */
export const LeafletSyncStructRec = record('LeafletSyncStructRec', {
  Leaflet: optional(list(LeafleatStructRec)),
  SearchCategory: optional(list(LocalSearchCategoryRec)),
  Spp: optional(list(SynchronizationSppRec)),
  Action: optional(list(SynchronizationActionRec)),
});
export type LeafletSyncStructRec = RecordOf<typeof LeafletSyncStructRec>;
