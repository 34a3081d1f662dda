import { GetLocalCategogySearch } from '../../src/offers/leaflets/search/leafletOffers.ts';
import { TextTextLongIntegerRecord } from '../records/mainModuleRecords.ts';

/** The categories that a leaflet has offers of. Its page shows none of them. */
export const GetLocalSearchCategories = async (LeafletVersionId: number) =>
  (await GetLocalCategogySearch(LeafletVersionId)).map((category) => TextTextLongIntegerRecord(category));
