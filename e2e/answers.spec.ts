/*
 * Checks that an answer given in one place of the app holds in the others: a consent, a store, a
 * language or the sharing of a position. Most journeys open home as a customer, answer on another
 * page, come back and look for what must have changed. Some make back-end calls fail with
 * switchCall and later call it without a behaviour, after which they answer again. When that
 * happens relative to the answer and the reload is what these tests are about.
 */
import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { switchCall } from '../backend/switches.ts';
import { ServerDataSync_CustomerData } from '../src/sync/units/OfflineDataSync_CustomerData.ts';
import { ServerDataSync_3_QORM } from '../src/sync/units/OfflineDataSyncProc_3_QORM.ts';
import { ServerDataSync_7_Carousel_new } from '../src/sync/units/OfflineDataSyncProc_7_Carousel.ts';
import { chooseStore } from './chooseStore.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

/**
 * Without exact, a name would also match as a part of a longer label, whatever its case.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const home = '/Zivrana/Home2?ShowSectionNumber=1';
/** The home section asks one question at a time, and this one last. */
const lastQuestion = (page: Page) => page.getByRole('heading', { name: 'Czy to nadal Twój sklep?' });

/**
 * Each entry becomes one test. The customer in `who` must be one whom home asks the `question`,
 * since the test first expects that heading, and `answer` must end on the way back to home, since
 * the test then waits for its address.
 */
const answers = [
  {
    what: 'documents that were accepted on the way to the menu',
    who: 'Jan',
    question: 'Zmieniły się nasze dokumenty',
    async answer(page: Page) {
      await menuItem(page, 'Więcej').click();
      // Waiting for the address keeps the next line from looking for a checkbox on the page that
      // is being left.
      await expect(page).toHaveURL(/NewForceShowLegalDocuments/);
      await page.getByRole('checkbox').first().check();
      await button(page, 'AKCEPTUJĘ').click();
    },
  },
  {
    what: 'documents that were accepted in the profile',
    who: 'Jan',
    question: 'Zmieniły się nasze dokumenty',
    async answer(page: Page) {
      await page.goto('/Zivrana/AcceptedLegalAndTerms?IsShownOnly=True');
      // Boxes that are ticked already are passed over.
      await page.getByRole('checkbox', { checked: false }).first().check();
      await button(page, 'Wstecz').click();
    },
  },
  {
    what: 'the consent to tobacco marketing that was given in the menu',
    who: 'Olga',
    question: 'Oferty wyrobów tytoniowych',
    async answer(page: Page) {
      await page.goto('/Zivrana/TobaccoArea');
      // There is no button to confirm with: the tick alone is the answer, and going back must not
      // lose it.
      await page.getByRole('checkbox').check();
      await button(page, 'Wstecz').click();
    },
  },
];

for (const { what, who, question, answer } of answers)
  test(`home does not ask for ${what}`, async ({ page }) => {
    await openHome(page, who);
    await expect(page.getByRole('heading', { name: question })).toBeVisible();
    await answer(page);
    await page.waitForURL(/Home2/);
    await expect(lastQuestion(page)).toBeVisible();
    // The reload shows that the answer was kept, and not just held in memory.
    await page.reload();
    await expect(lastQuestion(page)).toBeVisible();
    // A heading that does not exist counts as hidden, so this would pass on an empty page too. The
    // last question, awaited above, proves that the section is there and has moved past this one.
    await expect(page.getByRole('heading', { name: question })).toBeHidden();
  });

test('the home section does not ask about a store that was chosen, and the back end is told of it when it answers again', async ({
  page,
}) => {
  await openHome(page, 'Marek');
  await expect(lastQuestion(page)).toBeVisible();
  // Fails before the store is chosen, so home has to know the choice without fresh customer data.
  switchCall(ServerDataSync_CustomerData, { status: 500 });
  await chooseStore(page, 'Żory');
  await page.goto(home);
  await expect(page.getByRole('button', { name: /^Żory/ })).toBeVisible();
  await expect(lastQuestion(page)).toBeHidden();
  // A function, because each poll has to read the back end's record anew.
  const marek = () => customers.value.find(({ firstName }) => firstName === 'Marek')?.storeId;
  // Read while the call still fails. After the switch, the new store might already have arrived,
  // and the poll would wait for a change that is over.
  const before = marek();
  switchCall(ServerDataSync_CustomerData);
  await page.reload();
  await expect.poll(marek).not.toBe(before);
  await expect(page.getByRole('button', { name: /^Żory/ })).toBeVisible();
});

test('tobacco offers disappear with the consent, also when calls fail', async ({ page }) => {
  await openHome(page, 'Adam');
  await expect(page.getByText('Zapalniczka')).toBeAttached();
  // With both calls failing, no new offers can replace the old ones, so the app itself has to
  // remove the tobacco offer.
  switchCall(ServerDataSync_7_Carousel_new, { status: 500 });
  switchCall(ServerDataSync_3_QORM, { status: 500 });
  await page.goto('/Zivrana/TobaccoArea');
  await expect(page.getByRole('checkbox')).toBeChecked();
  await page.getByRole('checkbox').uncheck();
  await button(page, 'Wstecz').click();
  await expect(page.getByRole('heading', { name: 'Okazje dla Ciebie' })).toBeVisible();
  await expect(page.getByText('Zapalniczka')).toHaveCount(0);
  switchCall(ServerDataSync_3_QORM);
  const others = page.getByRole('region', { name: 'Może Cię zainteresować' });
  // Nothing here prompts the app to ask again, so the longer limit leaves it time to do so by
  // itself. The carousel call goes on failing.
  await expect(others.getByRole('button', { name: 'wszystkie' })).toBeVisible({ timeout: 30_000 });
  // Looks once more, since the offers that have just arrived must not bring the lighter back.
  await expect(page.getByText('Zapalniczka')).toHaveCount(0);
});

test('a new language reaches everything, also when the app is loaded anew in the same moment', async ({
  page,
}) => {
  await openHome(page);
  await expect(page.getByText('Chipsy solone')).toBeAttached();
  await page.goto('/Zivrana/ChangeLanguage');
  await page.getByRole('radio', { name: 'English' }).click();
  // Follows the tap at once, without waiting for a sign that the language was saved or the texts
  // were fetched.
  await page.reload();
  await page.goto(home);
  await expect(page.getByText('Salted crisps')).toBeAttached();
  await expect(page.getByRole('heading', { name: 'Offers for you' })).toBeVisible();
  await expect(page.getByText('Chipsy solone')).toHaveCount(0);
});

test('a language that is chosen while the back end fails reaches offers and stories as soon as it answers again', async ({
  page,
}) => {
  await openHome(page);
  await expect(page.getByText('Chipsy solone')).toBeAttached();
  await expect(button(page, 'Na grill')).toBeVisible();
  switchCall('every call', { status: 500 });
  await page.goto('/Zivrana/ChangeLanguage');
  await page.getByRole('radio', { name: 'English' }).click();
  await page.goto(home);
  await expect(page.getByRole('heading', { name: 'Offers for you' })).toBeVisible();
  // The app's own texts have changed by now, but the old offers stay until new ones can be
  // fetched, instead of leaving a gap.
  await expect(page.getByText('Chipsy solone')).toBeAttached();
  switchCall('every call');
  await expect(page.getByText('Salted crisps')).toBeAttached({ timeout: 30_000 });
  await expect(button(page, 'Barbecue')).toBeVisible();
  await expect(page.getByText('Chipsy solone')).toHaveCount(0);
});

test.describe('a customer who has allowed the phone to share its position', () => {
  // The browser grants its permission for the whole test, so what changes below is the app's own
  // setting.
  test.use({ geolocation: { latitude: 52.2297, longitude: 21.0122 }, permissions: ['geolocation'] });

  test('can withdraw it in the app, and allow it again', async ({ page }) => {
    await openHome(page);
    await page.goto('/Zivrana/Localization');
    // Ticked means withdrawn: after this the settings say "Wyłączona", and after the untick below
    // they say that the app knows the position.
    await page.getByRole('checkbox').check();
    await button(page, 'Wstecz').click();
    await expect(page.getByRole('heading', { name: 'Okazje dla Ciebie' })).toBeVisible();
    await page.goto('/Zivrana/Settings');
    const entry = page.getByRole('button', { name: /^Lokalizacja/ });
    await expect(entry).toContainText('Wyłączona');
    await entry.click();
    await page.getByRole('checkbox').uncheck();
    await button(page, 'Wstecz').click();
    await expect(entry).toContainText('Aplikacja wie');
  });
});
