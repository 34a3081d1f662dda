import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { clearJournal, journal } from '../backend/journal.ts';
import { homePageOrder } from '../backend/offers/homePageOrder.ts';
import { offerLists } from '../backend/offers/offerLists.ts';
import { holdCall, switchCall } from '../backend/switches.ts';
import {
  AcceptLegalDocuments,
  GetZuckStories,
  TobaccoPopupAnswer,
  VQM_Error,
} from '../src/mainScreen/homeSection/homeCalls.ts';
import { GetTabaccoConsentEnabled, SetTobaccoConsent } from '../src/menu/account/accountCalls.ts';
import { ServerDataSync_1_CustomerSettings } from '../src/sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { ServerDataSync_3_QORM } from '../src/sync/units/OfflineDataSyncProc_3_QORM.ts';
import { ServerDataSync_7_Carousel_new } from '../src/sync/units/OfflineDataSyncProc_7_Carousel.ts';
import { signInAs } from '../test/signInAs.ts';
import { menuItem, openHome } from './openHome.ts';
import { pressBackKey } from './pressBackKey.ts';
import { test } from './test.ts';

interface LayoutShift extends PerformanceEntry {
  value: number;
}

const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
/** Waits longer than usual: some lists come last in the first synchronisation, which is slow on a busy machine. */
const expectOffers = (page: Page, name = 'Okazje dla Ciebie') =>
  expect(page.getByRole('region', { name }).getByRole('button', { name: 'wszystkie' })).toBeVisible({
    timeout: 45_000,
  });

test('the main menu leads to every section, and the back key to the one before', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Paragony').click();
  await expect(heading(page, 'Paragony')).toBeVisible();
  await menuItem(page, 'Więcej').press('Enter');
  await expect(heading(page, 'Więcej')).toBeVisible();
  await expect(page.locator(':focus')).toBeVisible();
  await expect(heading(page, 'Paragony')).toBeHidden();
  await pressBackKey(page);
  await expect(heading(page, 'Paragony')).toBeVisible();
  await page.reload();
  await expect(heading(page, 'Paragony')).toBeVisible();
});

test('from the scanner the card is one tap away, and the back key leads home, and then out of the app', async ({
  page,
}) => {
  await openHome(page);
  await menuItem(page, 'Karta').click();
  await menuItem(page, 'Skaner').click();
  await page.getByRole('button', { name: 'Skanuj bez lokalizacji' }).click();
  await menuItem(page, 'Karta').click();
  await expect(page.locator('#KXCard canvas')).toBeVisible();
  await pressBackKey(page);
  await expectOffers(page);
  await pressBackKey(page);
  await expect(page).toHaveURL('about:blank');
});

test('the card is gone after a logout', async ({ page }) => {
  await openHome(page);
  await expect(page.locator('#KXCard canvas')).toBeAttached();
  await menuItem(page, 'Więcej').click();
  await page.getByRole('button', { name: 'Ustawienia' }).click();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await expect(page.getByRole('heading', { name: 'Wylogować Cię z tego telefonu?' })).toBeVisible();
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await page.goto('/Zivrana/Home2?ShowSectionNumber=3');
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await page.goto('/Zivrana/VirtualizationCardOffline');
  await expect(heading(page, 'Nie ma tu jeszcze karty')).toBeVisible();
});

const entry = (page: Page, name: string) => page.getByRole('button', { name });
/** Lets the page's time run out, and waits for the next one, which has a progress line of its own. */
const endPage = (page: Page) =>
  page.locator('.story:not([inert]) .story-progress i').evaluate(async (line) => {
    line.getAnimations()[0]?.finish();
    while (line.isConnected) await new Promise(requestAnimationFrame);
  });

test('a story plays to its end, is marked as seen, and closes with the back key', async ({ page }) => {
  await openHome(page);
  await entry(page, 'Na grill').click();
  const player = page.getByRole('dialog');
  for (const shown of ['Na grill', 'Na grill', 'Na grill']) {
    await expect(player.getByRole('region', { name: shown }).locator('.story-progress i')).toBeAttached();
    await endPage(page);
  }
  await expect(player.getByRole('region', { name: 'Przepis' })).toBeVisible();
  await pressBackKey(page);
  await expect(player).toBeHidden();
  await expect(entry(page, 'Na grill, obejrzane')).toBeFocused();
  await page.reload();
  await expect(entry(page, 'Na grill, obejrzane')).toBeVisible();
});

test('the next page of a story is there before its turn', async ({ page, context }) => {
  await openHome(page);
  await entry(page, 'Na grill').click();
  const ahead = page.locator('.story-page[hidden] img');
  await expect
    .poll(() => ahead.evaluate((picture: HTMLImageElement) => picture.naturalWidth))
    .toBeGreaterThan(0);
  await context.route('**/pictures/**', (route) => route.abort());
  await endPage(page);
  await expect(page.locator('.story:not([inert]) img').filter({ visible: true })).toBeVisible();
  await expect(page.getByText('Nie udało się pobrać tej relacji')).toBeHidden();
});

test('another try at a lost page of a story has the whole time', async ({ page, context }) => {
  await openHome(page);
  await context.route('**/tall-banner/**', (route) => route.abort());
  await entry(page, 'Przepis').click();
  const story = page.locator('.story:not([inert])');
  const again = story.getByRole('button', { name: 'Spróbuj ponownie' }).filter({ visible: true });
  const line = story.locator('.story-progress i');
  await expect(again).toBeVisible();
  await story.getByRole('button', { name: 'Zatrzymaj' }).click();
  const almostOver = 6_900;
  await line.evaluate((element, time) => {
    for (const animation of element.getAnimations()) animation.currentTime = time;
  }, almostOver);
  await context.unrouteAll();
  // The app may just have tried again by itself.
  await again.evaluateAll(([button]) => (button as HTMLElement | undefined)?.click());
  await expect(story.locator('img').filter({ visible: true })).toBeVisible();
  expect(await line.evaluate((element) => Number(element.getAnimations()[0]?.currentTime))).toBe(0);
});

test('a closed story fades out above the page, which can be used at once', async ({ page }) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openHome(page);
  await page.addStyleTag({ content: ':root { --duration-base: 5s }' });
  await entry(page, 'Na grill').click();
  await pressBackKey(page);
  await expect(page.locator('.stories-player')).toBeVisible();
  await entry(page, 'Przepis').click();
  await expect(page.getByRole('dialog', { name: 'Przepis' })).toBeVisible();
  await expect(page.locator('.stories-player')).toHaveCount(1);
});

test('home does without stories, settings and a connection', async ({ page, context }) => {
  switchCall(GetZuckStories, { status: 500 });
  switchCall(ServerDataSync_1_CustomerSettings, { status: 500 });
  await openHome(page);
  await expectOffers(page);
  // The bar must not ask for a store: the customer has one, which the phone does not know yet.
  await expect(page.getByRole('button', { name: 'Mój sklep' })).toBeVisible();
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await context.setOffline(true);
  await page.reload();
  await expectOffers(page);
  await page.getByRole('button', { name: 'Odśwież' }).dispatchEvent('click');
  await expect(page.getByText('Pokazujemy zapisane oferty')).toBeVisible();
});

test('a start asks for nothing twice', async ({ page }) => {
  await openHome(page);
  await expectOffers(page, 'Śniadanie mistrzów');
  // It is asked for last.
  await expect.poll(() => journal(ServerDataSync_7_Carousel_new).length).toBe(1);
  clearJournal();
  await page.reload({ waitUntil: 'networkidle' });
  const atStart = journal().map(({ path }) => path);
  expect(atStart).toContain(GetZuckStories.path);
  expect(atStart).toEqual([...new Set(atStart)]);
});

test('offers that cannot be refreshed stay, and a message says so', async ({ page }) => {
  await openHome(page);
  await expectOffers(page, 'Śniadanie mistrzów');
  switchCall(ServerDataSync_1_CustomerSettings, { refusal: 'not now' });
  await page.getByRole('button', { name: 'Odśwież' }).dispatchEvent('click');
  await expect(page.getByText('Nie mogliśmy zaktualizować ustawień użytkownika')).toBeVisible();
  expect(journal(VQM_Error).at(-1)?.request).toMatchObject({
    inputs: { Message: 'Home screen sync error for sync unit: CustomerSettings', Details: 'not now' },
  });
  await expectOffers(page);
});

test('a newcomer whose first calls fail is told, and gets everything when the back end answers again', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  switchCall('every call', { status: 500 });
  await page.goto('/');
  await page.getByRole('button', { name: 'Zobacz swoje okazje' }).click();
  await expect(heading(page, 'Nie udało się pobrać wszystkich okazji i gazetek')).toBeVisible();
  await page.getByRole('button', { name: 'Spróbuj ponownie' }).click();
  await expect(page.getByText('Nie mogliśmy zaktualizować')).toBeVisible();
  switchCall('every call');
  // Without another tap, the app asks again after a while.
  await expect(page.getByRole('region', { name: 'Okazje dla Ciebie' })).toBeVisible({ timeout: 45_000 });
  await expectOffers(page, 'Śniadanie mistrzów');
  await expect(heading(page, 'Nie udało się pobrać wszystkich okazji i gazetek')).toBeHidden();
  await expect(page.getByText('Nie mogliśmy zaktualizować')).toBeHidden();
});

test('pictures that failed to load come with the next refresh', async ({ page, context }) => {
  await context.route('**/back-end/pictures/**', (route) => route.abort());
  await openHome(page);
  await expectOffers(page, 'Śniadanie mistrzów');
  const pictures = page.getByRole('region', { name: 'Okazje dla Ciebie' }).locator('[data-shown]');
  await expect(pictures).toHaveCount(0);
  await context.unrouteAll();
  await page.getByRole('button', { name: 'Odśwież' }).dispatchEvent('click');
  await expect(pictures.first()).toBeVisible();
});

/** How much the page has moved under the shopper's eyes since it was opened. */
const layoutShift = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const sum = (list: PerformanceObserverEntryList) =>
          resolve(list.getEntries().reduce((all, entry) => all + (entry as LayoutShift).value, 0));
        new PerformanceObserver(sum).observe({ type: 'layout-shift', buffered: true });
        setTimeout(resolve, 500, 0);
      }),
  );

test('nothing on the page moves when its data arrives', async ({ page }) => {
  await openHome(page);
  await expectOffers(page);
  await expect(entry(page, 'Nowy tydzień')).toBeVisible();
  await page.reload();
  await expectOffers(page);
  await expect(entry(page, 'Nowy tydzień')).toBeVisible();
  expect(await layoutShift(page)).toBeLessThan(0.02);
});

test('nothing moves at the first visit, whichever list the back end wants first', async ({ page }) => {
  const usualOrder = [...homePageOrder];
  homePageOrder.reverse();
  try {
    await openHome(page);
    await expectOffers(page, 'Śniadanie mistrzów');
    await expectOffers(page);
    expect(await layoutShift(page)).toBeLessThan(0.02);
  } finally {
    homePageOrder.splice(0, Infinity, ...usualOrder);
  }
});

test('the home section keeps its scroll position, whichever way the shopper comes back', async ({ page }) => {
  // Her invitation stands above the offers, but loads after them.
  await openHome(page, 'Kasia');
  await expectOffers(page);
  const invitation = page.getByRole('button', { name: 'Przyjmij' });
  await expect(invitation).toBeVisible();
  const heading = page.getByRole('heading', { name: 'Okazje dla Ciebie' });
  await heading.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  const place = async () => Math.round((await heading.boundingBox())?.y ?? 0);
  const before = await place();
  // Taps the place, because Playwright would scroll before a click on the button.
  const bell = await page.getByRole('button', { name: /^Powiadomienia/ }).boundingBox();
  await page.mouse.click((bell?.x ?? 0) + 10, (bell?.y ?? 0) + 10);
  await expect(page.getByRole('heading', { name: 'Powiadomienia' })).toBeVisible();
  await page.getByRole('button', { name: 'Wstecz' }).click();
  await expect(invitation).toBeVisible();
  await expect.poll(place).toBe(before);
});

test('new offers come before the others, and do not push them along', async ({ page }) => {
  const [anna] = customers.value;
  const offers = anna ? offerLists.Qorm(anna) : [];
  const send = (Qorm: typeof offers) =>
    switchCall(ServerDataSync_3_QORM, { answer: { user: anna?.id, outputs: { Qorm, SyncValidityQorm: 0 } } });
  const cards = page.getByRole('region', { name: 'Może Cię zainteresować' }).getByRole('listitem');
  send(offers.slice(3));
  await openHome(page);
  await cards.first().scrollIntoViewIfNeeded();
  await expect(cards.first()).toContainText(offers[3]?.Name ?? '');
  send(offers);
  await page.getByRole('button', { name: 'Odśwież' }).dispatchEvent('click');
  await expect(cards.first()).toContainText(offers[0]?.Name ?? '');
  await expect(cards.first()).toBeInViewport({ ratio: 0.9 });
});

test('the question about tobacco stays until it is answered, and does not block the card', async ({
  page,
}) => {
  switchCall(TobaccoPopupAnswer, { status: 500 });
  await openHome(page, 'Olga');
  await page.getByRole('button', { name: 'Nie, dziękuję' }).click();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  await menuItem(page, 'Karta').click();
  await menuItem(page, 'Zamknij kartę').click();
  switchCall(TobaccoPopupAnswer);
  await expectOffers(page, 'Śniadanie mistrzów');
  const fetched = journal(ServerDataSync_3_QORM).length;
  await page.getByRole('button', { name: 'Nie, dziękuję' }).click();
  await expect(page.getByRole('button', { name: 'Nie, dziękuję' })).toBeHidden();
  expect(customers.value.find(({ firstName }) => firstName === 'Olga')?.tobacco).toBe('refused');
  // She had no offers on tobacco, so the others stay as they are.
  await expectOffers(page, 'Może Cię zainteresować');
  expect(journal(ServerDataSync_3_QORM)).toHaveLength(fetched);
});

test('whoever is asked about tobacco again and refuses keeps no offers on it', async ({ page }) => {
  const adam = customers.value.find(({ firstName }) => firstName === 'Adam');
  if (!adam) throw new Error('nobody is called Adam');
  await openHome(page, 'Adam');
  await expect(page.getByText('Zapalniczka')).toBeAttached();
  adam.tobacco = 'to ask';
  switchCall(GetTabaccoConsentEnabled, { answer: { user: adam.id, outputs: { IsTabaccoEnabled: true } } });
  switchCall(ServerDataSync_3_QORM, { status: 500 });
  await page.getByRole('button', { name: 'Odśwież' }).dispatchEvent('click');
  await page.getByRole('button', { name: 'Nie, dziękuję' }).click();
  await expect(page.getByText('Zapalniczka')).toHaveCount(0);
});

test('a refusal of tobacco offers holds, also when the app was closed before it had arrived', async ({
  page,
}) => {
  await openHome(page, 'Adam');
  await expect(page.getByText('Zapalniczka')).toBeAttached();
  await page.goto('/Zivrana/TobaccoArea');
  const arrive = holdCall(SetTobaccoConsent, { status: 500 });
  await expect(page.getByRole('checkbox')).toBeChecked();
  await page.getByRole('checkbox').uncheck();
  await page.goto('/Zivrana/Home2?ShowSectionNumber=1');
  switchCall(SetTobaccoConsent);
  arrive();
  await expectOffers(page, 'Może Cię zainteresować');
  await expect(page.getByText('Zapalniczka')).toHaveCount(0);
  expect(customers.value.find(({ firstName }) => firstName === 'Adam')?.tobacco).toBe('refused');
});

test('new documents are accepted on the home section, and a failure is told', async ({ page, context }) => {
  const refusal = { Success: false, Error: 'Dziś nic z tego' };
  switchCall(AcceptLegalDocuments, { answer: { user: 1006, outputs: refusal } });
  await openHome(page, 'Jan');
  const documents = page.getByRole('heading', { name: 'Zmieniły się nasze dokumenty' });
  const accept = page.getByRole('button', { name: 'AKCEPTUJĘ', exact: true });
  await expect(accept).toBeDisabled();
  const consents = page.locator('#HomePage').getByRole('checkbox');
  await expect(consents).toHaveCount(2);
  for (const consent of await consents.all()) await consent.check();
  await context.setOffline(true);
  await accept.click();
  await expect(page.getByText('nie ma połączenia z internetem')).toBeVisible();
  await context.setOffline(false);
  await accept.click();
  await expect(page.getByText('Dziś nic z tego')).toBeVisible();
  switchCall(AcceptLegalDocuments);
  await accept.click();
  await expect(documents).toBeHidden();
  expect(customers.value.find(({ firstName }) => firstName === 'Jan')?.hasNewLegalDocuments).toBe(false);
});

test('on the card, the back key does not close the document that is open on the home section', async ({
  page,
}) => {
  await openHome(page, 'Jan');
  await page.getByRole('button', { name: 'Przeczytaj' }).first().click();
  const document = page.locator('#HomePage').getByRole('button', { name: 'Wstecz' });
  await expect(document).toBeVisible();
  await menuItem(page, 'Karta').click();
  await pressBackKey(page);
  await expect(document).toBeVisible();
  await pressBackKey(page);
  await expect(document).toBeHidden();
});

test('the store is asked about once, until it is confirmed', async ({ page }) => {
  await openHome(page);
  const confirm = page.getByRole('button', { name: 'Tak, to ten' });
  await page.reload();
  await confirm.click();
  await expect(confirm).toBeHidden();
  await page.reload();
  await expectOffers(page);
  await expect(confirm).toBeHidden();
});
