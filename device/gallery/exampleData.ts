import { leafletRow, leaflets } from '../../backend/leaflets/leaflets.ts';
import { carouselHeaders, carouselItems } from '../../backend/offers/carouselRows.ts';
import { interestingOffers } from '../../backend/offers/interestingOffers.ts';
import { personalOffers } from '../../backend/offers/personalOffers.ts';
import { type Language, languageOf } from '../../src/model/Language.ts';
import { openMemoryDatabase } from '../../src/platform/sqlDatabase/openMemoryDatabase.ts';
import { openDatabase } from '../../src/runtime/database.ts';
import { prepareTables } from '../../src/runtime/prepareTables.ts';
import { LocalNotification } from '../../src/store/content/LocalNotification.ts';
import { SavePhoneCountry } from '../../src/store/content/LocalPhoneCountry.ts';
import { LocalCustomer } from '../../src/store/customer/LocalCustomer.ts';
import { LocalLeaflet } from '../../src/store/leaflets/LocalLeaflet.ts';
import { LocalCarousel } from '../../src/store/offers/LocalCarousel.ts';
import { LocalCarouselHeader } from '../../src/store/offers/LocalCarouselHeader.ts';
import { LocalJ4y } from '../../src/store/offers/LocalJ4y.ts';
import { LocalQorm } from '../../src/store/offers/LocalQorm.ts';
import { tables } from '../../src/store/tables.ts';

/** A phone with a customer of its own: nothing here touches the app's database. */
export async function openExampleDatabase(locale: string): Promise<void> {
  const database = await openMemoryDatabase();
  await prepareTables(database, tables);
  openDatabase(database);
  await LocalCustomer.create({ StoreId: 112, StoreName: 'Poznań, ul. Głogowska 12' });
  await LocalNotification.createOrUpdateAll([
    { Title: 'Nowe okazje' },
    { Title: 'Paragon' },
    { Title: 'Quiz' },
  ]);
  await SavePhoneCountry([
    { Alpha2code: 'PL', Alpha3code: 'POL', Country: 'Polska', PhoneIndicator: '48' },
    { Alpha2code: 'DE', Alpha3code: 'DEU', Country: 'Niemcy', PhoneIndicator: '49' },
    { Alpha2code: 'UA', Alpha3code: 'UKR', Country: 'Ukraina', PhoneIndicator: '380' },
  ]);
  await saveOffers(languageOf(locale));
}

async function saveOffers(language: Language): Promise<void> {
  await LocalJ4y.createOrUpdateAll(personalOffers(1, 38, language));
  await LocalQorm.createOrUpdateAll(interestingOffers(language, false));
  await LocalCarousel.createOrUpdateAll(carouselItems(language));
  await LocalCarouselHeader.createOrUpdateAll(carouselHeaders(language));
  await LocalLeaflet.createOrUpdateAll(leaflets(language).map(leafletRow));
}
