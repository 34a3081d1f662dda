import { beforeEach, expect, test } from 'vitest';
import { startPhone } from '../../../../test/startPhone.ts';
import { LocalLeafletOffers } from '../../../phoneData/leaflets/LocalLeafletOffers.ts';
import { LocalSearchCategory } from '../../../phoneData/leaflets/LocalSearchCategory.ts';
import { GetLocalCategogySearch, GetLocalLeafletOffersByLeafletVersionId } from './leafletOffers.ts';

beforeEach(async () => {
  await startPhone();
  await LocalSearchCategory.createOrUpdateAll([
    { SearchCategoryId: 1, Label: 'Drinks', Order: 3 },
    { SearchCategoryId: 2, Label: 'Soups', Order: 1 },
    { SearchCategoryId: 3, Label: 'Toys', Order: 2 },
  ]);
  await LocalLeafletOffers.createOrUpdateAll([
    { LeafletVersionId: 7, SearchCategoryId: 1, Name: 'Sok 100%' },
    { LeafletVersionId: 7, SearchCategoryId: 2, Name: 'Żurek', MarketingdescriptionPIM: 'Z białą kiełbasą' },
    { LeafletVersionId: 7, SearchCategoryId: 2, Name: 'Pomarańcze deserowe' },
    { LeafletVersionId: 7, SearchCategoryId: 1, Name: 'Ser gouda' },
    { LeafletVersionId: 8, SearchCategoryId: 3, Name: 'Sok' },
  ]);
});

test('a leaflet has the categories of its own offers, in their order', async () => {
  expect((await GetLocalCategogySearch(7)).map(({ Label }) => Label)).toEqual(['Soups', 'Drinks']);
});

test.each([
  [0, '', ['Sok 100%', 'Żurek', 'Pomarańcze deserowe', 'Ser gouda']],
  [1, '', ['Sok 100%', 'Ser gouda']],
  [0, 'ser', ['Ser gouda']],
  [0, 'zurek kielbasa', ['Żurek']],
  [1, 'zurek', []],
  [0, '%', ['Sok 100%']],
  [0, 'soup', ['Żurek', 'Pomarańcze deserowe']],
  [1, 'soup', []],
  [0, 'toys', []],
])('in category %i, "%s" finds %j', async (CategoryId, text, names) => {
  const { found } = await GetLocalLeafletOffersByLeafletVersionId(CategoryId, 7, text);
  expect(found.map(({ Name }) => Name)).toEqual(names);
});

test.each([
  [0, ['Sok 100%', 'Pomarańcze deserowe']],
  [2, []],
])('without finds, category %i has %j as similar', async (CategoryId, names) => {
  const { found, similar } = await GetLocalLeafletOffersByLeafletVersionId(CategoryId, 7, 'sok pomarańczowy');
  expect(found).toEqual([]);
  expect(similar.map(({ Name }) => Name)).toEqual(names);
});
