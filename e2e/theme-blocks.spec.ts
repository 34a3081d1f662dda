import { expect } from '@playwright/test';
import { test } from './gallery.ts';

test('a link in a received text opens outside the app', async ({ page, context, show }) => {
  await context.route('https://example.com/**', (route) => route.fulfill({ body: 'outside' }));
  await show('Blocks');
  const opened = context.waitForEvent('page');
  await page.getByRole('link', { name: 'Więcej informacji' }).click();
  expect((await opened).url()).toBe('https://example.com/faq');
  await expect(page.getByRole('heading', { name: 'Bloki' })).toBeVisible();
});

test('searches during typing, and ends the search when the field is cleared', async ({ page, show }) => {
  await show('Blocks');
  const field = page.getByRole('searchbox', { name: 'Szukaj…' });
  const events = page.locator('output');
  await field.pressSequentially('ml');
  await field.press('Enter');
  await expect(events).toHaveText('SearchEvent "ml"');
  await field.pressSequentially('eko');
  await expect(events).toHaveText('SearchEvent "ml", SearchEvent "mleko"');
  await page.getByRole('button', { name: 'Wyczyść' }).click();
  await expect(events).toHaveText(/SearchEvent ""$/);
  await expect(field).toBeFocused();
});

test('the label of a field moves up when there is a text', async ({ page, show }) => {
  await show('Blocks');
  const box = page.locator('.animated-label').first();
  const expectTop = (top: string) => expect(box.locator('.animated-label-text')).toHaveCSS('top', top);
  await expectTop('20px');
  await box.getByRole('textbox').focus();
  await expectTop('8px');
  await box.getByRole('textbox').blur();
  await expectTop('20px');
  await box.getByRole('textbox').fill('Ola');
  await box.getByRole('textbox').blur();
  await expectTop('8px');
  await expect(page.locator('.animated-label:has(select) .animated-label-text')).toHaveCSS('top', '8px');
});

test('the card lands after two seconds, also without its pictures', async ({ page, show }) => {
  await page.clock.install();
  await show('Card animation');
  await page.evaluate(() => document.querySelector('.footer-simulator')?.remove());
  // From here on, time only passes when the test says so, however slow the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Zaczynamy' }).click();
  await page.clock.runFor(1_900);
  await expect(page.getByRole('button', { name: 'Zaczynamy' })).toBeVisible();
  await page.clock.runFor(200);
  await expect(page.getByRole('button', { name: 'Gotowe' })).toBeVisible();
});
