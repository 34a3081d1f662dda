import { expect, type Page } from '@playwright/test';
import { addPhone, test } from './gallery.ts';

declare const told: { name: string }[];

/** Personal offers come on Monday. At ten past the hour, the second shake game still has to be waited for. */
const tenPast = new Date('2027-01-11T10:10:00+01:00');

const strip = (page: Page, name: string) => page.getByRole('region', { name });
const heard = (page: Page) => page.locator('output');

test('a tap on a card tells which offer it was, and a tap on its parts does not', async ({ page, show }) => {
  await show('Home offers');
  const carousel = strip(page, 'Śniadanie mistrzów');
  const card = carousel.getByRole('listitem').nth(1);
  const name = (await card.locator('article h3').textContent()) ?? '';
  await card.getByRole('button', { name: 'Najniższa cena z 30 dni' }).click();
  const balloon = page.getByText('Najniższa cena z 30 dni przed obniżką');
  await expect(balloon).toBeVisible();
  // The tap that closes the balloon must not open the card below.
  await page.mouse.click(200, 700);
  await expect(balloon).toBeHidden();
  await expect(heard(page)).toBeEmpty();
  await card.getByRole('button', { name, exact: true }).click();
  await expect(heard(page)).toHaveText(`CarouselShowDetails ${name} Śniadanie mistrzów`);
  await carousel.getByRole('button', { name: 'wszystkie' }).click();
  await expect(heard(page)).toHaveText('CarouselShowAll 1 Śniadanie mistrzów');
});

test('an offer shows its days, and on its last day the time that is left', async ({ page, show }) => {
  await page.clock.install({ time: new Date('2027-01-11T22:00:00+01:00') });
  await show('Offer cards');
  await page.clock.pauseAt(new Date('2027-01-11T22:54:50+01:00'));
  const cards = strip(page, 'largest').getByRole('article');
  await expect(cards.first()).toContainText('08.01 - 14.01');
  await expect(cards.nth(1)).toContainText('01:05:10 do końca');
  await page.clock.runFor(11_000);
  await expect(cards.nth(1)).toContainText('01:04:59 do końca');
});

test('cards keep their size, however long their texts are', async ({ page, show }) => {
  await show('Offer cards');
  const boxes = (size: string) =>
    page
      .getByRole('region', { name: size, exact: true })
      .getByRole('article')
      .evaluateAll((cards) => [
        ...new Set(cards.map((card) => `${card.clientWidth} × ${card.clientHeight}`)),
      ]);
  expect(await boxes('largest')).toEqual(['320 × 350']);
  expect(await boxes('large')).toEqual(['320 × 268']);
  expect(await boxes('medium')).toEqual(['200 × 410']);
  expect(await boxes('small')).toEqual(['164 × 410']);
});

test('the second shake game opens when its time has come', async ({ page, show }) => {
  await page.clock.install({ time: tenPast });
  await show('Home offers');
  const games = strip(page, 'Okazje dla Ciebie').getByRole('listitem').filter({ hasText: /okazj/ });
  const second = games.filter({ hasText: 'Następna okazja już niedługo' });
  await page.clock.runFor(1000);
  await expect(second).toContainText('10min');
  await second.getByRole('button').click();
  await expect(heard(page)).toBeEmpty();
  await page.clock.runFor(10 * 60_000);
  await expect(heard(page)).toHaveText('J4UTimerEnd');
  await games.nth(1).getByRole('button').click();
  await expect(heard(page)).toHaveText('J4USpecialClick true');
});

test('a tile counts as looked at when it stays in view as a whole, and sooner when it is touched', async ({
  page,
  show,
}) => {
  await addPhone(page);
  await page.clock.install({ time: tenPast });
  await show('Home offers');
  const tiles = strip(page, 'Śniadanie mistrzów').getByRole('listitem');
  await tiles.first().scrollIntoViewIfNeeded();
  const impressions = () =>
    page.evaluate(() => told.filter(({ name }) => name === 'carousel_tile_impression'));
  // The page's simulated clock does not move the observer, which needs a real frame.
  await expect(async () => {
    await page.clock.runFor(4500);
    expect(await impressions()).toHaveLength(2);
  }).toPass();
  await page.clock.runFor(20_000);
  const seen = (place: number, id: unknown = expect.any(String), name: unknown = expect.any(String)) => ({
    name: 'carousel_tile_impression',
    carousel_name: 'Śniadanie mistrzów',
    carousel_reached_tile_section: String(place),
    carousel_tile_id: id,
    carousel_tile_name: name,
  });
  const both = [seen(0, '1', 'Śniadanie mistrzów'), seen(1)];
  expect(await impressions()).toEqual(both);
  await page.clock.pauseAt(new Date('2027-01-11T11:00:00+01:00'));
  await tiles.nth(2).scrollIntoViewIfNeeded();
  await expect(async () => {
    await page.dispatchEvent('body', 'touchend');
    expect(await impressions()).toEqual([...both, seen(2)]);
  }).toPass();
});
