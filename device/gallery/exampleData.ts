/*
 * Fills a database in memory with a customer, stores, notifications, phone countries and offers,
 * so that pages which read the phone's tables have something to show. The language of the texts is
 * derived from the locale. The steps run one after the other, and the database has to be open
 * before the first row is saved.
 */
import { languageOf } from '../../src/model/configuration/Language.ts';
import { LocalNotification } from '../../src/phoneData/content/LocalNotification.ts';
import { SavePhoneCountry } from '../../src/phoneData/content/LocalPhoneCountry.ts';
import { LocalCustomer } from '../../src/phoneData/customer/LocalCustomer.ts';
import { tables } from '../../src/phoneData/tables.ts';
import { openMemoryDatabase } from '../../src/platform/sqlDatabase/openMemoryDatabase.ts';
import { openDatabase } from '../../src/runtime/database/database.ts';
import { prepareTables } from '../../src/runtime/database/prepareTables.ts';
import { today } from '../../src/runtime/values/dateTime.ts';
import { exampleNotifications } from './exampleNotifications.ts';
import { saveExampleStores } from './exampleStores.ts';
import { saveExampleOffers } from './saveExampleOffers.ts';

/** A phone with its own customer and database, apart from the app's. */
export async function openExampleDatabase(locale: string): Promise<void> {
  const database = await openMemoryDatabase();
  // The tables are made before the database is handed over, so code that finds it open also finds
  // its tables.
  await prepareTables(database, tables);
  // The calls below are not given a database, so they depend on this one being open.
  openDatabase(database);
  // The opening hours are stored with today as their date, so they belong to the day on which the
  // gallery runs.
  await LocalCustomer.create({
    StoreId: 112,
    StoreName: 'Poznań, ul. Głogowska 12',
    StoreOpenFrom: '00:00',
    StoreOpenTo: '23:59',
    StoreOpeningHourSynchronizat: today(),
  });
  await saveExampleStores();
  await LocalNotification.createOrUpdateAll(exampleNotifications(languageOf(locale)));
  await SavePhoneCountry([
    { Alpha2code: 'PL', Alpha3code: 'POL', Country: 'Polska', PhoneIndicator: '48' },
    { Alpha2code: 'DE', Alpha3code: 'DEU', Country: 'Niemcy', PhoneIndicator: '49' },
    { Alpha2code: 'UA', Alpha3code: 'UKR', Country: 'Ukraina', PhoneIndicator: '380' },
  ]);
  await saveExampleOffers(languageOf(locale), 8);
}
