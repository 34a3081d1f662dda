import { expect, test } from 'vitest';
import { journal } from '../../../../backend/journal.ts';
import { storeRows } from '../../../../backend/stores/storeRows.ts';
import { stores } from '../../../../backend/stores/stores.ts';
import { switchCall } from '../../../../backend/switches.ts';
import { startPhone } from '../../../../test/startPhone.ts';
import { ImportStores } from '../../../sync/stores/ImportStores.ts';
import { findStore } from '../findStore.ts';
import { storeVariables } from '../location/storeVariables.ts';
import { GetStoreForClient2 } from '../storeCalls.ts';
import { refreshOpeningHours } from './refreshOpeningHours.ts';

const { id = 0, street } = stores.find(({ opensAt }) => opensAt === '00:00') ?? {};

test('today’s hours come once, and not with an empty answer; they stay when the stores come again, and are asked for when there is a new one', async () => {
  await startPhone();
  const [added, ...others] = storeRows;
  await ImportStores(others);
  expect(await findStore(id)).toMatchObject({ OpeningTime: '' });
  switchCall(GetStoreForClient2, { answer: { user: 0, outputs: {} } });
  await refreshOpeningHours();
  switchCall(GetStoreForClient2);
  await refreshOpeningHours();
  await refreshOpeningHours();
  expect(journal(GetStoreForClient2)).toHaveLength(2);
  expect(await findStore(id)).toMatchObject({
    OpeningTime: expect.stringMatching(/^\d\d:00$/),
    Street: street,
  });

  await ImportStores(others.map((store) => ({ ...store, Street: 'Nowa 1' })));
  await refreshOpeningHours();
  expect(journal(GetStoreForClient2)).toHaveLength(2);
  expect(await findStore(id)).toMatchObject({ OpeningTime: expect.stringMatching(/:/), Street: 'Nowa 1' });

  await ImportStores(storeRows);
  await refreshOpeningHours();
  expect(await findStore(added?.StoreId ?? 0)).toMatchObject({ OpeningTime: expect.stringMatching(/:/) });
  storeVariables.OpeningHoursAskedOn.value = '2026-01-01';
  await refreshOpeningHours();
  expect(journal(GetStoreForClient2)).toHaveLength(4);
});
