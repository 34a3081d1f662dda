import { expect, type Page } from '@playwright/test';
import { people } from '../backend/people.ts';
import { LogoutUser } from '../src/shell/leaving/leavingCalls.ts';
import { codeSentTo } from '../test/codeSentTo.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name });

/** The first page's greeting for a signed-in customer. */
export const greeting = (page: Page, name: string) =>
  page.getByRole('heading', { name: `Dzień dobry, ${name}` });

/** Starts on the first page. */
export async function signIn(page: Page, name: string): Promise<void> {
  await button(page, 'Zaloguj się').click();
  await typeNumberAndCode(page, name);
}

export async function typeNumberAndCode(page: Page, name: string): Promise<void> {
  const phoneNumber = people.find(({ firstName }) => firstName === name)?.phoneNumber ?? '';
  await page.getByRole('textbox', { name: 'Numer telefonu' }).fill(phoneNumber.slice(2));
  await typeCode(page, phoneNumber);
  await expect(greeting(page, name)).toBeVisible();
}

/** Asks for a code for the number that is typed, and types it. */
export async function typeCode(page: Page, phoneNumber: string): Promise<void> {
  await button(page, 'Dalej').click();
  await expect(page.getByRole('textbox', { name: 'Cyfra 1 z 6' })).toBeFocused();
  await page.keyboard.type(codeSentTo(phoneNumber));
}

export async function logOut(page: Page): Promise<void> {
  await page.goto(new URL('/Zivrana/Settings', page.url()).href);
  await logOutHere(page);
}

/** Logs out on the page with the settings. */
export async function logOutHere(page: Page): Promise<void> {
  await button(page, 'Wyloguj się').click();
  await expect(page.getByRole('heading', { name: 'Wylogować Cię z tego telefonu?' })).toBeVisible();
  // Right after the first tap, this one would count as the second half of a double tap.
  await page.waitForTimeout(1000);
  await button(page, 'Wyloguj się').click();
  await expect(button(page, 'Zaloguj się')).toBeVisible();
}

/** Comes back to the app from another one. */
export const comeBack = (page: Page) =>
  page.evaluate(() => void document.dispatchEvent(new Event('visibilitychange')));

/** Ends the session at the back end. The phone does not know of it yet. */
export async function endSession(page: Page): Promise<void> {
  const { path, version } = LogoutUser;
  await page.request.post(`/screenservices/${path}`, { data: { version } });
}
