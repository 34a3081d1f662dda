import { expect } from '@playwright/test';
import { holdCall, switchCall } from '../backend/switches.ts';
import {
  DeleteVQMCustomerAndVuzireeCustomer,
  UpdatePhoneNumberPosAuthorization,
} from '../src/menu/account/accountCalls.ts';
import { HasUserTickets } from '../src/menu/more/moreCalls.ts';
import { DataActionGetReciptsList } from '../src/receipts/list/DataActionGetReciptsList.ts';
import { signInAs } from '../test/signInAs.ts';
import { menuItem, openHome } from './openHome.ts';
import { pressBackKey } from './pressBackKey.ts';
import { test } from './test.ts';

const failure = { user: 1001, outputs: { ServiceResponse: { HttpCode: '503' } } };

test('an unanswered question of the phone blocks no other button', async ({ page }) => {
  await page.addInitScript(() => {
    navigator.geolocation.getCurrentPosition = () => {};
  });
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/StoreMap?InitialStoreId=50001');
  await page.getByRole('button', { name: 'Moja lokalizacja' }).click();
  await page.getByRole('button', { name: 'Lista' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Wstecz' }).click();
  await expect(menuItem(page, 'Więcej')).toBeVisible();

  switchCall('every call', { delay: 1000 });
  await page.getByRole('button', { name: 'Odśwież' }).first().press('Enter');
  await menuItem(page, 'Więcej').click();
  await page.getByRole('button', { name: 'Ustawienia' }).click();
  await page.getByRole('button', { name: 'Język' }).click();
  await expect(page.getByRole('radio', { name: 'Polski' })).toBeVisible({ timeout: 3000 });
  await pressBackKey(page);
  await expect(page.getByRole('heading', { name: 'Ustawienia' })).toBeVisible({ timeout: 3000 });
  await pressBackKey(page);
  await expect(menuItem(page, 'Więcej')).toBeVisible({ timeout: 3000 });

  await page.goto('/Zivrana/ScanScreen');
  await page.getByRole('button', { name: 'Wpisz kod' }).click();
  await expect(page.getByLabel('Cyfry pod kodem kreskowym')).toBeVisible({ timeout: 3000 });
});

test('a failure does not cover the switch or the field that it is about', async ({ page }) => {
  await signInAs(page, 'Tomek');
  await page.goto('/Zivrana/PhoneNumberAuthorization');
  switchCall(UpdatePhoneNumberPosAuthorization, { status: 500 });
  await page.getByRole('checkbox').click();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  await page.getByRole('checkbox').click({ trial: true, timeout: 2000 });

  await page.goto('/Zivrana/Form?ItemId=111');
  await page.getByRole('button', { name: 'Dalej' }).click();
  await expect(page.getByRole('alert').getByText('Wybierz sklep')).toBeVisible();
  const field = page.getByRole('button', { name: /^Sklep/ });
  await field.click({ trial: true, timeout: 2000 });

  // Once more while the message stands, from further down.
  await page
    .locator('.layout')
    .evaluate((layout) => layout.scrollTo(0, layout.scrollHeight - layout.clientHeight - 60));
  await page.getByRole('button', { name: 'Dalej' }).click();
  const isCovered = (element: Element) => {
    const { left, top } = element.getBoundingClientRect();
    return !element.contains(document.elementFromPoint(left + 20, top + 10));
  };
  await page.waitForTimeout(500);
  expect(await field.evaluate(isCovered)).toBe(false);
});

test('a menu entry that is still loading can be opened again after coming back', async ({ page }) => {
  await openHome(page);
  const service = page.getByRole('button', { name: 'Obsługa klienta' });
  holdCall(HasUserTickets);
  await menuItem(page, 'Więcej').click();
  await service.click();
  await expect(service).toHaveAttribute('aria-busy');
  await menuItem(page, 'Start').click();
  await menuItem(page, 'Więcej').click();
  await expect(service).not.toHaveAttribute('aria-busy');
  switchCall(HasUserTickets);
  await service.click();
  await expect(page).toHaveURL(/BOKMenu|Type/);
});

test('receipts that fail while the shopper is at home change nothing there', async ({ page }) => {
  await openHome(page);
  const answer = holdCall(DataActionGetReciptsList, { answer: failure });
  await menuItem(page, 'Paragony').click();
  const answered = page.waitForResponse((response) => response.url().includes('GetReciptsList'));
  await menuItem(page, 'Start').click();
  answer();
  await answered;
  await expect(page.getByRole('heading', { name: 'Okazje dla Ciebie' })).toBeVisible();
  await expect(page).toHaveURL(/ShowSectionNumber=1/);

  switchCall(DataActionGetReciptsList);
  await menuItem(page, 'Paragony').click();
  await expect(page.locator('#Recipt').getByRole('listitem')).toHaveCount(15);
});

test('receipts that failed while the shopper was in another app are loaded on the return', async ({
  page,
}) => {
  const show = (state: DocumentVisibilityState) =>
    page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, state);
  await openHome(page);
  await show('hidden');
  switchCall(DataActionGetReciptsList, { status: 500 });
  await menuItem(page, 'Paragony').click();
  const receipts = page.locator('#Recipt');
  await expect(receipts.locator('[aria-busy=false]')).toBeAttached();
  switchCall(DataActionGetReciptsList);
  await show('visible');
  await expect(receipts.getByRole('listitem')).toHaveCount(15);
});

test('a cancelled card leads to the welcome section, wherever the shopper has gone', async ({ page }) => {
  await openHome(page);
  await menuItem(page, 'Więcej').click();
  await page.getByRole('button', { name: 'Profil' }).click();
  await page.getByRole('button', { name: 'Zarządzanie kontem' }).click();
  await page.getByRole('button', { name: 'Anuluj kartę' }).click();
  const answer = holdCall(DeleteVQMCustomerAndVuzireeCustomer);
  await page.getByRole('button', { name: 'Anuluj kartę' }).click();
  for (const before of ['Zarządzanie kontem', 'Profil']) {
    await pressBackKey(page);
    await expect(page.getByRole('heading', { name: before })).toBeVisible();
  }
  await pressBackKey(page);
  await menuItem(page, 'Paragony').click();
  answer();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});
