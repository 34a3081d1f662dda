import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { findStore } from '../backend/stores/stores.ts';
import { chooseStore } from './chooseStore.ts';
import { openHome } from './openHome.ts';
import { test } from './test.ts';

/** What the back end holds of Adam, who pays by phone. */
const held = () => {
  const { storeId = 0, locale, paysByPhone } = customers.value.find((one) => one.firstName === 'Adam') ?? {};
  return { town: findStore(storeId)?.city, locale, paysByPhone };
};

const switchPaymentsOff = async (page: Page) => {
  await page.goto('/Zivrana/BlikMenu');
  // The other phone has chosen English.
  await page.getByRole('button', { name: 'Switch off payments' }).click();
  await page.getByRole('heading', { name: 'Switch off BLIK payments?' }).waitFor();
  await page.getByRole('button', { name: 'Switch off payments' }).click();
};

test('two phones of one customer in two time zones choose in turn, and each choice stays', async ({
  page: inWarsaw,
  browser,
  baseURL,
}) => {
  const travel = await browser.newContext({ baseURL, timezoneId: 'Europe/London', reducedMotion: 'reduce' });
  const inLondon = await travel.newPage();
  await openHome(inWarsaw, 'Adam');
  await openHome(inLondon, 'Adam');

  await chooseStore(inWarsaw, 'Żory');
  await expect.poll(held).toEqual({ town: 'Żory', locale: 'pl-PL', paysByPhone: true });
  await inLondon.goto('/Zivrana/ChangeLanguage');
  await inLondon.getByRole('radio', { name: 'English' }).click();
  await expect.poll(held).toEqual({ town: 'Żory', locale: 'en-001', paysByPhone: true });
  await switchPaymentsOff(inWarsaw);
  await expect.poll(held).toEqual({ town: 'Żory', locale: 'en-001', paysByPhone: false });
  await chooseStore(inLondon, 'Sopot');
  await expect.poll(held).toEqual({ town: 'Sopot', locale: 'en-001', paysByPhone: false });
  await travel.close();
});
