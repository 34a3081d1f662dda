import { textSearch } from '../../../common/textSearch.ts';
import {
  LocalLeafletOffers,
  type LocalLeafletOffersRec,
} from '../../../phoneData/leaflets/LocalLeafletOffers.ts';
import {
  LocalSearchCategory,
  type LocalSearchCategoryRec,
} from '../../../phoneData/leaflets/LocalSearchCategory.ts';
import { sql } from '../../../runtime/database/sql.ts';
import { searchOffers, similarOffers } from '../../lists/searchOffers.ts';
import { readRows } from '../reading.ts';

const mostOffers = 5000;

const offersOf = (LeafletVersionId: number) =>
  readRows(LocalLeafletOffers, {
    where: { LeafletVersionId },
    orderBy: sql`${LocalLeafletOffers.column.Id}`,
    limit: mostOffers,
  });

/** The categories that the leaflet has offers of. */
export async function GetLocalCategogySearch(LeafletVersionId: number): Promise<LocalSearchCategoryRec[]> {
  const { Order, Id } = LocalSearchCategory.column;
  const [categories, offers] = await Promise.all([
    LocalSearchCategory.rows({ orderBy: sql`${Order}, ${Id}` }),
    offersOf(LeafletVersionId),
  ]);
  const present = new Set(offers.map(({ SearchCategoryId }) => SearchCategoryId));
  return categories.filter(({ SearchCategoryId }) => present.has(SearchCategoryId));
}

/**
 * The leaflet's offers of a category, or of all with 0, whose name or description has the words. Without any, "fish"
 * finds the category of that name.
 */
export async function GetLocalLeafletOffersByLeafletVersionId(
  CategoryId: number,
  LeafletVersionId: number,
  SearchKeyword: string,
): Promise<LocalLeafletOffersRec[]> {
  const [offers, categories] = await Promise.all([offersOf(LeafletVersionId), LocalSearchCategory.rows({})]);
  const found = searchOffers(
    CategoryId ? offers.filter(({ SearchCategoryId }) => SearchCategoryId === CategoryId) : offers,
    SearchKeyword,
    ({ Name, MarketingdescriptionPIM }) => `${Name} ${MarketingdescriptionPIM}`,
  );
  if (found.length || CategoryId) return found;
  const { finds } = textSearch(SearchKeyword);
  const meant = categories.find(({ Label }) => finds(Label))?.SearchCategoryId;
  return offers.filter(({ SearchCategoryId }) => SearchCategoryId === meant);
}

/** What a search in the whole leaflet has not found, and what is similar all the same. */
export const similarInLeaflet = async (
  LeafletVersionId: number,
  SearchKeyword: string,
  found: readonly LocalLeafletOffersRec[],
) => similarOffers(await offersOf(LeafletVersionId), SearchKeyword, found);
