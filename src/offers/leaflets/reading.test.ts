import { expect, test } from 'vitest';
import { startPhone } from '../../../test/startPhone.ts';
import { LeafleatStructRec, LocalLeaflet, LocalLeafletRec } from '../../phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGalleryRec } from '../../phoneData/leaflets/LocalLeafletGallery.ts';
import { SaveLeaflets } from '../../sync/leaflets/SaveLeaflets.ts';
import { readPages, readRows } from './reading.ts';

const version = (VersionId: number) =>
  LeafleatStructRec({
    Leafleat: LocalLeafletRec({ VersionId }),
    Pictures: [1, 2, 3].map((Index) => LocalLeafletGalleryRec({ Index })),
  });

test('a leaflet that is being read stays when a new version replaces it', async () => {
  await startPhone();
  await SaveLeaflets([version(1)]);
  const read = () => readRows(LocalLeaflet, { where: { VersionId: 1 } });
  const [leaflet] = await read();
  const pages = await readPages(leaflet?.Id ?? 0);
  expect(pages).toHaveLength(3);
  await SaveLeaflets([version(2)]);
  expect(await read()).toEqual([leaflet]);
  expect(await readPages(leaflet?.Id ?? 0)).toEqual(pages);
});
