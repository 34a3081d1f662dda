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
import { searchOffers } from '../../lists/searchOffers.ts';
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
 * The leaflet's offers of a category, or of all with 0, whose name or description has the words, and similar ones. Without
 * any, "fish" finds the category of that name, and a category has nothing similar: the words may be in another one.
 */
export async function GetLocalLeafletOffersByLeafletVersionId(
  CategoryId: number,
  LeafletVersionId: number,
  SearchKeyword: string,
): Promise<{ found: LocalLeafletOffersRec[]; similar: LocalLeafletOffersRec[] }> {
  const [offers, categories] = await Promise.all([offersOf(LeafletVersionId), LocalSearchCategory.rows({})]);
  const { found, similar } = searchOffers(
    CategoryId ? offers.filter(({ SearchCategoryId }) => SearchCategoryId === CategoryId) : offers,
    SearchKeyword,
    ({ Name, MarketingdescriptionPIM }) => `${Name} ${MarketingdescriptionPIM}`,
  );
  if (found.length) return { found, similar };
  if (CategoryId) return { found, similar: [] };
  const { finds } = textSearch(SearchKeyword);
  const meant = categories.find(({ Label }) => finds(Label))?.SearchCategoryId;
  return {
    found: offers.filter(({ SearchCategoryId }) => SearchCategoryId === meant),
    similar: similar.filter(({ SearchCategoryId }) => SearchCategoryId !== meant),
  };
}
