import { expect, type Page } from '@playwright/test';
import { addPhone, test } from './gallery.ts';

declare const told: unknown[];
declare const receivePush: (message: object) => void;

/** An iPhone has one `Touch` for all events of a finger. */
function shareTouch(): void {
  const own = Object.getOwnPropertyDescriptor(TouchEvent.prototype, 'touches');
  const shared = {};
  Object.defineProperty(TouchEvent.prototype, 'touches', {
    get(this: TouchEvent) {
      const [finger]: Touch[] = own?.get?.call(this) ?? [];
      return finger ? [Object.assign(shared, { clientX: finger.clientX, clientY: finger.clientY })] : [];
    },
  });
}

/** Moves a finger over the screen, and lifts it only when told to. */
async function finger(page: Page) {
  await page.evaluate(shareTouch);
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    drag: async (from: number, to: number) => {
      await send('touchStart', { x: 200, y: from });
      for (let step = 1; step <= 10; step++)
        await send('touchMove', { x: 200, y: from + ((to - from) * step) / 10 });
    },
    lift: () => send('touchEnd'),
  };
}

test('pulling the content down refreshes, when it began at the top and went far enough', async ({
  page,
  show,
}) => {
  await show('Frame');
  const refreshing = page.getByText('Odświeżanie');
  const { drag, lift } = await finger(page);

  await drag(200, 260);
  await lift();
  await expect(refreshing).toBeHidden();

  await drag(600, 300);
  await lift();
  const scrolled = () => page.locator('.layout').evaluate((layout) => layout.scrollTop);
  await expect.poll(scrolled).toBeGreaterThan(100);
  await drag(200, 280);
  await lift();
  await expect(refreshing).toBeHidden();

  await page.locator('.layout').evaluate((layout) => layout.scrollTo(0, 0));
  // While the content still glides from the last drag, the browser keeps the finger to itself.
  await expect(async () => {
    await drag(200, 420);
    await expect(refreshing).toBeHidden();
    await lift();
    await expect(refreshing).toBeAttached({ timeout: 500 });
  }).toPass();
  // It ends when the screen has refreshed.
  await expect(refreshing).not.toBeAttached();
});

test('a popup closes by a swipe, but not by a small movement on one of its buttons', async ({
  page,
  show,
}) => {
  await show('Blocks');
  await page.getByRole('button', { name: 'Usunąć kartę?' }).click();
  const { drag, lift } = await finger(page);
  const { y = 0 } = (await page.getByRole('button', { name: 'Usuń kartę' }).boundingBox()) ?? {};
  await drag(y + 5, y + 35);
  await lift();
  await expect(page.getByRole('dialog')).toBeVisible();
  await drag(y + 5, y + 105);
  await lift();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('the keyboard reaches the content and the refreshing without a finger', async ({ page, show }) => {
  await show('Frame');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Shift+Tab');
  await expect(page.getByRole('button', { name: 'Przejdź do treści' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByRole('main')).toBeFocused();
  await page.getByRole('button', { name: 'Odśwież' }).press('Enter');
  await expect(page.getByText('Odświeżanie')).toBeAttached();
});

test('tells its screen that the connection is gone, and that it is back', async ({ page, context, show }) => {
  await show('Frame');
  await context.setOffline(true);
  await expect(page.getByRole('status').getByText('IsOnline: false')).toBeVisible();
  await context.setOffline(false);
  await expect(page.getByRole('status').getByText('IsOnline: true')).toBeVisible();
});

test('shows the title of a push message, and nothing of a silent one', async ({ page, show }) => {
  await addPhone(page);
  await show('Frame');
  await page.evaluate(() => {
    receivePush({ title: '', body: 'Tylko dziś' });
    // The push service delivers every value as a text.
    receivePush({ title: '<b>Nowe okazje</b>', body: 'Tylko dziś', extraDataList: '[]' });
    receivePush({ messageID: '5', extraDataList: [], title: 'Cicho' });
  });
  await expect(page.getByText('<b>Nowe okazje</b>')).toBeVisible();
  // The way back stays open.
  await page.getByRole('button', { name: 'Wstecz' }).click({ trial: true });
  await page.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByText('<b>Nowe okazje</b>')).toBeHidden();
});

const menu = 'menu_click';
const view = 'virtual_pageview';

for (const { room, item, logged } of [
  {
    room: 'Menu with card',
    item: 'Start',
    logged: [
      { name: menu, menu_item: 'home' },
      { name: view, page_title: 'Home' },
    ],
  },
  { room: 'Menu with card', item: 'Paragony', logged: [{ name: menu, menu_item: 'transactions' }] },
  {
    room: 'Menu with card',
    item: 'Więcej',
    logged: [
      { name: menu, menu_item: 'more' },
      { name: view, page_title: 'More' },
    ],
  },
  {
    room: 'Menu with card',
    item: 'Karta',
    logged: [
      { name: menu, menu_item: 'kx_card' },
      { name: view, page_title: 'KX Card' },
    ],
  },
  {
    room: 'Menu with close button',
    item: 'Więcej',
    logged: [
      { name: view, page_title: 'More' },
      { name: menu, menu_item: 'more' },
    ],
  },
  { room: 'Menu with close button', item: 'Zamknij kartę', logged: [{ name: view, page_title: 'Home' }] },
])
  test(`${room}: "${item}" is reported to the analytics`, async ({ page, show }) => {
    await addPhone(page);
    await show(room);
    await page.getByRole('navigation').getByRole('button', { name: item }).click();
    await expect.poll(() => page.evaluate(() => told)).toEqual(logged);
  });

test('an emblem of the season fills the card button, whatever its own size is', async ({ page, show }) => {
  await show('Menu with seasonal emblem');
  const button = await page.getByRole('button', { name: 'Karta' }).boundingBox();
  const emblem = await page.getByRole('button', { name: 'Karta' }).locator('svg').boundingBox();
  expect(emblem).toMatchObject({ y: button?.y, height: button?.height });
});
