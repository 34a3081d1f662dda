import { beforeEach, expect, test } from 'vitest';
import {
  LocalLoyalityWallet,
  LocalLoyalityWalletRec,
} from '../../src/phoneData/content/LocalLoyalityWallet.ts';
import {
  LocalLocayaltyActionContent,
  LocalLoyaltyAction,
} from '../../src/phoneData/content/LocalLoyaltyAction.ts';
import { LocalNotification, LocalNotificationRec } from '../../src/phoneData/content/LocalNotification.ts';
import { LocalCustomer_Set } from '../../src/phoneData/customer/customerActions.ts';
import { LocalStoreStructRec } from '../../src/phoneData/customer/customerStructures.ts';
import { GetLocalCustomer, LocalCustomer } from '../../src/phoneData/customer/LocalCustomer.ts';
import { LocalLeaflet } from '../../src/phoneData/leaflets/LocalLeaflet.ts';
import { LocalLeafletGallery } from '../../src/phoneData/leaflets/LocalLeafletGallery.ts';
import { RemoveLocalLeaflet } from '../../src/phoneData/leaflets/leafletActions.ts';
import { LocalQorm, LocalQormRec } from '../../src/phoneData/offers/LocalQorm.ts';
import { addSeconds, now } from '../../src/runtime/values/dateTime.ts';
import { startPhone } from '../../test/startPhone.ts';
import { SaveLoyalityWallet } from '../sync/saving.ts';
import { ClearOnLogin, DeleteLocalLeafletByPublicationDate } from './clearing.ts';
import { LocalStore_Clear, LocalStore_Set } from './customer.ts';
import { CreateNotifications, SaveQorm } from './saving.ts';

beforeEach(() => startPhone());

test('a save never deletes', async () => {
  await SaveQorm([1, 2, 3].map((Id) => LocalQormRec({ Id, Name: 'old' })));
  await SaveQorm([1, 2].map((Id) => LocalQormRec({ Id, Name: 'new' })));
  expect((await LocalQorm.rows()).map(({ Name }) => Name)).toEqual(['new', 'new', 'old']);
});

test('what the synchronisation saves takes the place of all that was there', async () => {
  const wallets = [1, 2].map((Id) => ({ LocalLoyalityWallet: LocalLoyalityWalletRec({ Id }) }));
  await SaveLoyalityWallet(wallets);
  await SaveLoyalityWallet(wallets.slice(1));
  expect((await LocalLoyalityWallet.rows()).map(({ Id }) => Id)).toEqual([2]);
});

test('a notification that is there stays as it is, and of two the first counts', async () => {
  const delivery = (NotificationQueueId: number, Title: string) =>
    LocalNotificationRec({ Id: 1, NotificationQueueId, Title });
  await CreateNotifications([delivery(4, 'first'), delivery(4, 'second')]);
  await CreateNotifications([delivery(4, 'third'), delivery(5, 'other')]);
  expect((await LocalNotification.rows()).map(({ Title }) => Title)).toEqual(['first', 'other']);
});

test('a sign-in leaves the customer, the wallets and the texts of the loyalty action', async () => {
  const staying = [LocalCustomer, LocalLoyalityWallet, LocalLocayaltyActionContent];
  const going = [LocalLoyaltyAction, LocalQorm, LocalNotification];
  for (const table of [...staying, ...going]) await table.create({});
  await ClearOnLogin();
  for (const table of staying) expect(await table.rows()).toHaveLength(1);
  for (const table of going) expect(await table.rows()).toEqual([]);
});

test('a cleared store reads as closed, and the customer stays', async () => {
  await LocalCustomer_Set({ Firstname: 'Ola' });
  await LocalStore_Set(LocalStoreStructRec({ StoreId: 12, Name: 'Rynek', OpenFrom: '06:00' }));
  await LocalStore_Clear();
  expect(await GetLocalCustomer()).toMatchObject({
    Firstname: 'Ola',
    StoreId: 0,
    StoreName: '',
    StoreOpenFrom: '',
    StoreIsClosed: true,
  });
});

test('a leaflet goes with its pages, and by itself when its publication has ended', async () => {
  for (const ends of [3600, -3600, 3600]) {
    const LocalLeafletId = await LocalLeaflet.create({ PublicationEndDate: addSeconds(now(), ends) });
    await LocalLeafletGallery.create({ LocalLeafletId });
  }
  await DeleteLocalLeafletByPublicationDate();
  await RemoveLocalLeaflet(1);
  expect((await LocalLeaflet.rows()).map(({ Id }) => Id)).toEqual([3]);
  expect((await LocalLeafletGallery.rows()).map(({ LocalLeafletId }) => LocalLeafletId)).toEqual([3]);
});
