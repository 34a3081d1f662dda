import { expect, type Page } from '@playwright/test';
import { clearJournal, journal } from '../backend/journal.ts';
import { holdCall, switchCall } from '../backend/switches.ts';
import { GetCustomerAuthorization } from '../src/menu/account/accountCalls.ts';
import { HasUserTickets } from '../src/menu/more/moreCalls.ts';
import { Customer_UpdateProfil2 } from '../src/menu/profile/customerCalls.ts';
import { CheckTechnicalBreak } from '../src/shell/resume/CheckTechnicalBreak.ts';
import { signInAs } from '../test/signInAs.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });
const card = (page: Page) => page.locator('#KXCard canvas');

/** Waits until a late answer has arrived, and could have opened something. */
const afterTheAnswer = (page: Page, call: { path: string }) =>
  expect
    .poll(() => journal(call).length)
    .toBeGreaterThan(0)
    .then(() => page.waitForTimeout(500));

test('no earlier tap replaces the card at the till, not even when it fails', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Więcej').click();
  let answer = holdCall(HasUserTickets);
  await button(page, 'Obsługa klienta').click();
  await expect(button(page, 'Obsługa klienta')).toHaveAttribute('aria-busy', 'true');
  await menuItem(page, 'Karta').click();
  answer();
  await afterTheAnswer(page, HasUserTickets);
  await expect(card(page)).toBeVisible();

  await menuItem(page, 'Więcej').click();
  answer = holdCall(HasUserTickets, { status: 500 });
  await button(page, 'Obsługa klienta').click();
  await menuItem(page, 'Karta').click();
  answer();
  await expect.poll(() => journal(HasUserTickets).length).toBe(2);
  await page.waitForTimeout(500);
  await expect(card(page)).toBeVisible();
  await expect(page.getByRole('alert').filter({ hasText: /\w/ })).toBeHidden();
});

test('a technical break waits until the card is closed', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/');
  const showCard = page.getByRole('button', { name: 'Pokaż kartę przy kasie' });
  await expect(showCard).toBeVisible();
  clearJournal();
  const answerNow = holdCall(CheckTechnicalBreak, {
    answer: { user: 0, outputs: { TechnicalBreak: true, TechnicalBreakMessage: 'Wracamy o 6:00' } },
  });
  await page.reload();
  await showCard.click();
  answerNow();
  await afterTheAnswer(page, CheckTechnicalBreak);
  await expect(card(page)).toBeVisible();
  await button(page, 'Zamknij kartę').click();
  await expect(heading(page, 'Przerwa techniczna')).toBeVisible();
});

test('a double tap counts as one tap', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Karta').dblclick({ delay: 40 });
  await expect(card(page)).toBeVisible();

  await menuItem(page, 'Więcej').click();
  await button(page, 'Profil').click();
  await page.getByRole('button', { name: 'Moje dane' }).click();
  const name = page.getByRole('textbox', { name: 'Imię' });
  await expect(name).toHaveValue('Anna');
  const answer = holdCall(Customer_UpdateProfil2, { status: 500 });
  await name.fill('Hanna');
  await button(page, 'Zapisz').dblclick({ delay: 40 });
  answer();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  expect(journal(Customer_UpdateProfil2)).toHaveLength(1);
  await expect(name).toHaveValue('Hanna');

  await button(page, 'Wstecz').dblclick({ delay: 40 });
  await expect(heading(page, 'Profil')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(heading(page, 'Profil')).toBeVisible();
});

test('after a failure and another try, back leads to the usual page', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Więcej').click();
  await button(page, 'Profil').click();
  await page.getByRole('button', { name: 'Zarządzanie kontem' }).click();
  switchCall(GetCustomerAuthorization, { status: 500 });
  await button(page, 'Numer telefonu przy kasie').click();
  await expect(heading(page, 'Nie możemy się połączyć')).toBeVisible();
  switchCall(GetCustomerAuthorization);
  await button(page, 'Spróbuj ponownie').click();
  await expect(heading(page, 'Numer telefonu przy kasie')).toBeVisible();
  await button(page, 'Wstecz').click();
  await expect(heading(page, 'Zarządzanie kontem')).toBeVisible();
});

test('the browser’s back gesture does what the arrow does', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Paragony').click();
  const row = page.locator('.receipt-list button').first();
  await row.click();
  const receipt = page.getByRole('dialog');
  await expect(receipt).toBeVisible();
  await page.goBack();
  await expect(receipt).toBeHidden();
  await expect(row).toBeFocused();
  await expect(heading(page, 'Paragony')).toBeVisible();

  await page.goto('/Zivrana/Settings');
  await heading(page, 'Ustawienia').click();
  await page.goBack();
  await expect(heading(page, 'Więcej')).toBeVisible();

  await button(page, 'Profil').click();
  await page.getByRole('button', { name: 'Zarządzanie kontem' }).click();
  await expect(heading(page, 'Zarządzanie kontem')).toBeVisible();
  // Some browsers skip a screen that has come by itself.
  await page.evaluate(() => history.go(-2));
  await expect(heading(page, 'Profil')).toBeVisible();
});

test('a start on another address than the first one brings the offers too', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Home2?ShowSectionNumber=1');
  await expect(
    page.getByRole('region', { name: 'Okazje dla Ciebie' }).getByRole('listitem').first(),
  ).toBeVisible();
  await expect(page.locator('#HomePage header').getByText('Warszawa, Polna 1')).toBeVisible();
});
