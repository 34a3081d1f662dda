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
 * The leaflet's offers of a category, or of all with 0, with the words in their names. Where there are none, those with
 * the words in their descriptions, and then those of the category that is called so, such as "fish".
 */
export async function GetLocalLeafletOffersByLeafletVersionId(
  CategoryId: number,
  LeafletVersionId: number,
  SearchKeyword: string,
): Promise<LocalLeafletOffersRec[]> {
  const [offers, categories] = await Promise.all([offersOf(LeafletVersionId), LocalSearchCategory.rows({})]);
  const searched = CategoryId
    ? offers.filter(({ SearchCategoryId }) => SearchCategoryId === CategoryId)
    : offers;
  const named = searchOffers(searched, SearchKeyword);
  if (named.length) return named;
  const described = searchOffers(
    searched,
    SearchKeyword,
    ({ Name, MarketingdescriptionPIM }) => `${Name} ${MarketingdescriptionPIM}`,
  );
  if (described.length || CategoryId) return described;
  const { finds } = textSearch(SearchKeyword);
  const meant = categories.find(({ Label }) => finds(Label))?.SearchCategoryId;
  return offers.filter(({ SearchCategoryId }) => SearchCategoryId === meant);
}

/** For a search that finds nothing in the whole leaflet. */
export const similarInLeaflet = async (LeafletVersionId: number, SearchKeyword: string) =>
  similarOffers(await offersOf(LeafletVersionId), SearchKeyword);
