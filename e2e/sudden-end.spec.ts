import { expect } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { signInAs } from '../test/signInAs.ts';
import { greeting, logOut, signIn } from './comeAndGo.ts';
import { killablePhone } from './killablePhone.ts';
import { scanDisplay } from './scanCard.ts';
import { test } from './test.ts';

// No traces, since Playwright would ask the browser for them after it has been killed.
test.use({ trace: 'off' });

const numberOf = (name: string) => customers.value.find(({ firstName }) => firstName === name)?.cardNumber;

test('a sudden end of the battery undoes neither a logout nor a sign-in', async ({
  baseURL: address = '',
}) => {
  const phone = killablePhone(address);
  const startAgain = async () => {
    await phone.end();
    return phone.start();
  };
  let page = await phone.start();
  await signIn(page, 'Anna');
  page = await startAgain();
  await expect(greeting(page, 'Anna')).toBeVisible();

  await logOut(page);
  await signIn(page, 'Marek');
  page = await startAgain();
  await expect(greeting(page, 'Marek')).toBeVisible();
  await page.goto(`${address}Zivrana/VirtualizationCardOffline`);
  await expect.poll(() => scanDisplay(page)).toBe(numberOf('Marek'));

  await logOut(page);
  page = await startAgain();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await page.goto(`${address}Zivrana/VirtualizationCardOffline`);
  await expect(page.getByText('Nie ma tu jeszcze karty')).toBeVisible();
  await phone.end();
});

test('a customer whom only the database knows need not sign in again', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/');
  await expect(greeting(page, 'Anna')).toBeVisible();
  await page.addInitScript(() => {
    localStorage.clear();
    new MutationObserver(() => {
      const buttons = Array.from(document.querySelectorAll('button'), (button) => button.textContent);
      if (buttons.includes('Zaloguj się')) document.documentElement.dataset.asked = '';
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto('/');
  await expect(greeting(page, 'Anna')).toBeVisible();
  await expect(page.locator('[data-asked]')).toHaveCount(0);
});
