import { textSearch } from '../../../common/textSearch.ts';
import { sql } from '../../../runtime/database/sql.ts';
import {
  LocalLeafletOffers,
  type LocalLeafletOffersRec,
} from '../../../store/leaflets/LocalLeafletOffers.ts';
import {
  LocalSearchCategory,
  type LocalSearchCategoryRec,
} from '../../../store/leaflets/LocalSearchCategory.ts';

const mostOffers = 5000;

/** The categories that the leaflet has offers of. */
export async function GetLocalCategogySearch(LeafletVersionId: number): Promise<LocalSearchCategoryRec[]> {
  const { Order, Id } = LocalSearchCategory.column;
  const [categories, offers] = await Promise.all([
    LocalSearchCategory.rows({ orderBy: sql`${Order}, ${Id}` }),
    LocalLeafletOffers.rows({ where: { LeafletVersionId }, limit: mostOffers }),
  ]);
  const present = new Set(offers.map(({ SearchCategoryId }) => SearchCategoryId));
  return categories.filter(({ SearchCategoryId }) => present.has(SearchCategoryId));
}

/** The leaflet's offers of a category, or of all with 0, whose name or description holds the words. */
export async function GetLocalLeafletOffersByLeafletVersionId(
  CategoryId: number,
  LeafletVersionId: number,
  SearchKeyword: string,
): Promise<LocalLeafletOffersRec[]> {
  const category = CategoryId ? { SearchCategoryId: CategoryId } : {};
  const offers = await LocalLeafletOffers.rows({
    where: { LeafletVersionId, ...category },
    orderBy: sql`${LocalLeafletOffers.column.Id}`,
    limit: mostOffers,
  });
  const search = textSearch(SearchKeyword);
  return offers.filter(({ Name, MarketingdescriptionPIM }) =>
    search.finds(`${Name} ${MarketingdescriptionPIM}`),
  );
}
