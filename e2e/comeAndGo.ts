import { expect, type Page } from '@playwright/test';
import { people } from '../backend/people.ts';
import { LogoutUser } from '../src/shell/leaving/leavingCalls.ts';
import { codeSentTo } from '../test/codeSentTo.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** What the first page calls whoever is signed in. */
export const greeting = (page: Page, name: string) =>
  page.getByRole('heading', { name: `Dzień dobry, ${name}` });

/** From the first page. */
export async function signIn(page: Page, name: string): Promise<void> {
  await button(page, 'Zaloguj się').click();
  await typeNumberAndCode(page, name);
}

export async function typeNumberAndCode(page: Page, name: string): Promise<void> {
  const phoneNumber = people.find(({ firstName }) => firstName === name)?.phoneNumber ?? '';
  await page.getByRole('textbox', { name: 'Numer telefonu' }).fill(phoneNumber.slice(2));
  await button(page, 'Dalej').click();
  await expect(page.getByRole('textbox', { name: 'Cyfra 1 z 6' })).toBeFocused();
  await page.keyboard.type(codeSentTo(phoneNumber));
  await expect(greeting(page, name)).toBeVisible();
}

export async function logOut(page: Page): Promise<void> {
  await page.goto(new URL('/Zivrana/Settings', page.url()).href);
  await button(page, 'Wyloguj się').click();
  await expect(page.getByRole('heading', { name: 'Wylogować Cię z tego telefonu?' })).toBeVisible();
  // Right after the first tap this one would be its second half.
  await page.waitForTimeout(1000);
  await button(page, 'Wyloguj się').click();
  await expect(button(page, 'Zaloguj się')).toBeVisible();
}

/** The back end no longer knows the phone, which has not heard of it. */
export async function endSession(page: Page): Promise<void> {
  const { path, version } = LogoutUser;
  await page.request.post(`/screenservices/${path}`, { data: { version } });
}
