import { expect } from '@playwright/test';
import { signInAs } from '../test/signInAs.ts';
import { signIn } from './comeAndGo.ts';
import { menuItem } from './openHome.ts';
import { test } from './test.ts';
import { holdFilms } from './webkit/standIns.ts';

// Playwright changes no script that a service worker brings.
test.use({ serviceWorkers: 'block' });

/** Takes away what came after the browsers that `vite.config.ts` names, and what an iPhone does not have. */
function growOlder(): void {
  const take = (from: object, ...names: string[]) => {
    for (const name of names) delete (from as Record<string, unknown>)[name];
  };
  take(Promise, 'withResolvers', 'try');
  take(Map, 'groupBy');
  take(Object, 'groupBy');
  take(URL, 'canParse', 'parse');
  take(AbortSignal, 'any');
  take(Set.prototype, 'union', 'intersection', 'difference', 'isSubsetOf', 'isSupersetOf', 'isDisjointFrom');
  const iterator = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
  take(
    iterator,
    'map',
    'filter',
    'flatMap',
    'some',
    'every',
    'find',
    'reduce',
    'forEach',
    'toArray',
    'take',
    'drop',
  );
  take(globalThis, 'Iterator', 'requestIdleCallback', 'onscrollend');
  if (!globalThis.document) return;
  take(Element.prototype, 'checkVisibility', 'moveBefore');
  take(Document.prototype, 'startViewTransition');
  take(HTMLElement.prototype, 'popover', 'showPopover', 'hidePopover', 'togglePopover');
  const { setAttribute } = Element.prototype;
  Element.prototype.setAttribute = function (name, value) {
    if (name !== 'popover') setAttribute.call(this, name, value);
  };
  addEventListener('scrollend', (event) => event.stopImmediatePropagation(), { capture: true });
}

for (const { locale, heading } of [
  { locale: 'pl-PL', heading: 'Aplikacja potrzebuje nowszego systemu' },
  { locale: 'en-GB', heading: 'The app needs a newer system' },
])
  test.describe(() => {
    test.use({ locale });
    test(`an even older phone says "${heading}", and nothing more comes`, async ({ page }) => {
      await page.addInitScript(() => {
        delete (globalThis as { OffscreenCanvas?: unknown }).OffscreenCanvas;
      });
      await page.goto('/Zivrana/Help', { waitUntil: 'commit' });
      await expect(page.getByRole('heading', { name: heading })).toBeVisible();
      await page.waitForTimeout(2000);
      await expect(page.getByRole('heading')).toHaveCount(1);
    });
  });

test('an iPhone that stays at iOS 16 has all that a shopper needs', async ({ page }) => {
  const failures: string[] = [];
  page.on('pageerror', ({ message }) => failures.push(message));
  await page.addInitScript(growOlder);
  await page.addInitScript(holdFilms);
  await page.route('**/databaseWorker-*.js', async (route) => {
    const worker = await route.fetch();
    await route.fulfill({ response: worker, body: `(${growOlder})();${await worker.text()}` });
  });
  const button = (name: string) => page.getByRole('button', { name, exact: true });

  await page.goto('/');
  await signIn(page, 'Anna');
  await button('Zobacz swoje okazje').click();

  await button('Na grill').click();
  const film = page.locator('.story:not([inert]) video');
  await expect
    .poll(() => film.evaluate(({ currentTime }: HTMLVideoElement) => currentTime))
    .toBeGreaterThan(0);
  await page.keyboard.press('Escape');

  await page.getByRole('button').filter({ hasText: 'Najniższa cena z 30 dni' }).first().click();
  await expect(page.getByText('Cena promocyjna jest od niej')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');

  await button('Gazetka tygodnia').first().click();
  await button('Pokaż stronę 3').hover();
  await page.mouse.wheel(500, 0);
  await expect(button('Pokaż stronę 1')).not.toHaveAttribute('aria-current');
  await button('Wstecz').click();

  await menuItem(page, 'Karta').click();
  await expect(page.getByRole('img', { name: 'Kod do zeskanowania' })).toBeVisible();
  await button('Zamknij kartę').click();
  await menuItem(page, 'Paragony').click();
  await expect(page.locator('#Recipt').getByRole('listitem').first()).toBeVisible();
  await page.goto('/Zivrana/StoreMap?InitialStoreId=50001');
  await expect(page.getByRole('heading', { name: 'Polna 1' })).toBeVisible();
  expect(failures).toEqual([]);
});

test('the keyboard of an iPhone covers the page, but no button at its foot', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/UserInfo');
  const leaveToSee = (height: number) =>
    page.evaluate((value) => {
      Object.defineProperty(visualViewport, 'height', { value, configurable: true });
      visualViewport?.dispatchEvent(new Event('resize'));
    }, height);
  const foot = async () => {
    const button = await page.getByRole('button', { name: 'Zapisz' }).boundingBox();
    return button && button.y + button.height;
  };
  await expect(async () => {
    // A page that has just opened gives the focus to its heading.
    await page.getByLabel(/E-.?mail/).focus();
    await leaveToSee(450);
    expect(await foot()).toBeLessThan(450);
  }).toPass();
  await page.getByLabel(/E-.?mail/).blur();
  await leaveToSee(839);
  await expect.poll(foot).toBeGreaterThan(750);
});
