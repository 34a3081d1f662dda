import { table } from '../../runtime/database/table.ts';
import { longInteger, reference } from '../../runtime/values/fields.ts';
import { type RecordOf, record } from '../../runtime/values/record.ts';
import { offerColumns } from '../offers/offerColumns.ts';

export const LocalLeafletOffersRec = record('LocalLeafletOffersRec', {
  ...offerColumns,
  /** The `VersionId` of the leaflet that shows the offer. */
  LeafletVersionId: reference(longInteger()),
});
export type LocalLeafletOffersRec = RecordOf<typeof LocalLeafletOffersRec>;

export const LocalLeafletOffers = table('LocalLeafletOffers', {
  physicalName: 'OSUSR_gum_LocalLeafletOffers',
  record: LocalLeafletOffersRec,
  belongsTo: 'customer',
});
