import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { codeSentTo } from '../test/codeSentTo.ts';
import { killablePhone } from './killablePhone.ts';
import { scanDisplay } from './scanCard.ts';
import { test } from './test.ts';

const numberOf = (name: string) => customers.value.find(({ firstName }) => firstName === name)?.cardNumber;
const button = (page: Page, name: string) => page.getByRole('button', { name });

async function signIn(page: Page, phoneNumber: string, name: string): Promise<void> {
  await button(page, 'Zaloguj się').click();
  await page.getByRole('textbox', { name: 'Numer telefonu' }).fill(phoneNumber.slice(2));
  await button(page, 'Dalej').click();
  await expect(page.getByRole('textbox', { name: 'Cyfra 1 z 6' })).toBeFocused();
  await page.keyboard.type(codeSentTo(phoneNumber));
  await expectGreeting(page, name);
}

async function logOut(page: Page, address: string): Promise<void> {
  await page.goto(`${address}Zivrana/Settings`);
  await button(page, 'Wyloguj się').click();
  // A second tap right after the first one would count as a double tap.
  await page.waitForTimeout(1000);
  await button(page, 'Wyloguj się').last().click();
  await expect(button(page, 'Zaloguj się')).toBeVisible();
}

const expectGreeting = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name: `Dzień dobry, ${name}` })).toBeVisible();

test('a battery that ends gives nobody back who has left, and takes nobody away who has come', async ({
  baseURL: address = '',
}) => {
  const phone = await killablePhone(address);
  const startAgain = async () => {
    await phone.end();
    return phone.start();
  };
  let page = await phone.start();
  await signIn(page, '48500000001', 'Anna');
  page = await startAgain();
  await expectGreeting(page, 'Anna');

  await logOut(page, address);
  await signIn(page, '48500000002', 'Marek');
  page = await startAgain();
  await expectGreeting(page, 'Marek');
  await page.goto(`${address}Zivrana/VirtualizationCardOffline`);
  await expect.poll(() => scanDisplay(page)).toBe(numberOf('Marek'));

  await logOut(page, address);
  page = await startAgain();
  await expect(button(page, 'Zaloguj się')).toBeVisible();
  await page.goto(`${address}Zivrana/VirtualizationCardOffline`);
  await expect(page.getByText('Nie ma tu jeszcze karty')).toBeVisible();
  await phone.end();
});
