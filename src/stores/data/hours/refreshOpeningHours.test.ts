import { expect, test } from 'vitest';
import { journal } from '../../../../backend/journal.ts';
import { storeRows } from '../../../../backend/stores/storeRows.ts';
import { stores } from '../../../../backend/stores/stores.ts';
import { startPhone } from '../../../../test/startPhone.ts';
import { ImportStores } from '../../../sync/stores/ImportStores.ts';
import { findStore } from '../findStore.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetStoreForClient2 } from '../storeCalls.ts';
import { refreshOpeningHours } from './refreshOpeningHours.ts';

const { id = 0, street } = stores.find(({ opensAt }) => opensAt === '00:00') ?? {};

test('today’s hours come once, and again when the stores have come without them', async () => {
  await startPhone();
  await ImportStores(storeRows);
  expect(await findStore(id)).toMatchObject({ OpeningTime: '' });
  await refreshOpeningHours();
  await refreshOpeningHours();
  expect(journal(GetStoreForClient2)).toHaveLength(1);
  expect(await findStore(id)).toMatchObject({
    OpeningTime: expect.stringMatching(/^\d\d:00$/),
    Street: street,
  });

  await ImportStores(storeRows);
  await refreshOpeningHours();
  storeVariables.OpeningHoursDate.value = '2026-01-01';
  await refreshOpeningHours();
  expect(journal(GetStoreForClient2)).toHaveLength(3);
});
