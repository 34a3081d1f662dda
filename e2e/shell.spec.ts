import { expect } from '@playwright/test';
import { clearJournal, journal } from '../backend/journal.ts';
import { appVersions, technicalBreak } from '../backend/shell.ts';
import { switchCall } from '../backend/switches.ts';
import { DataActionGetCustomer } from '../src/shell/diagnostics/DataActionGetCustomer.ts';
import { LogoutUser } from '../src/shell/leaving/leavingCalls.ts';
import { ServerDataSync_ChangeLanguage } from '../src/sync/units/OfflineDataSync_ChangeLanguage.ts';
import { signInAs } from '../test/signInAs.ts';
import { comeBack } from './comeAndGo.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

const tryAgain = { name: 'Spróbuj ponownie' };

test('a back end that fails is told, and another try or a reload leads back to where it failed', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { status: 500 });
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Nie możemy się połączyć' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Karta Zivmora' })).toBeVisible();
  switchCall(DataActionGetCustomer);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
  switchCall(DataActionGetCustomer, { status: 500 });
  await page.reload();
  await expect(page.getByRole('heading', { name: 'Nie możemy się połączyć' })).toBeVisible();
  switchCall(DataActionGetCustomer);
  await page.reload();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('without a connection another try stays and says so, until there is one', async ({ page, context }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Localstorage');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await context.setOffline(true);
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Brak połączenia z internetem' })).toBeVisible();
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByText('Nadal nie ma połączenia')).toBeVisible();
  await context.setOffline(false);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('a refusal is told on the error screen, not on an empty page', async ({ page }) => {
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { refusal: 'Dziś nic z tego' });
  await page.goto('/Zivrana/Info');
  await expect(page.getByText('Dziś nic z tego')).toBeVisible();
  switchCall(DataActionGetCustomer);
  await page.getByRole('button', tryAgain).click();
  await expect(page.getByRole('cell', { name: '48500000001' })).toBeVisible();
});

test('an address from outside puts no words on a page', async ({ page }) => {
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { refusal: '[FCERR] E-1042: no answer' });
  const words = encodeURIComponent('[FCERR] ZADZWON-700123456');
  await page.goto(`/Zivrana/Info?Words=${words}`);
  await expect(page.getByText('Kod błędu: E-1042')).toBeVisible();
  const blik = encodeURIComponent('{"message":"ZADZWON-700123456"}');
  for (const address of [
    `ErrorScreen?ExceptionMessage=${words}`,
    `ErrorScreen?ScreenErrorTypeId=SMSSedningErrorSending&PhoneNumber=${words}`,
    `TechnicalBreakScreen?Message=${words}`,
    `Blik51CodeFailed?failedText_In=${blik}`,
    `CarouselList?CarouselId=1&Title=${words}`,
    `ScanProduct?ScanedCode=${words}`,
    // Tells the back end where the last failure happened.
    'Info',
  ]) {
    await page.goto(`/Zivrana/${address}`);
    await expect(page.getByRole('heading').first()).toBeVisible();
    await expect(page.getByText('ZADZWON')).toHaveCount(0);
    await expect(page.getByRole('textbox').and(page.locator('[value*=ZADZWON]'))).toHaveCount(0);
  }
  expect(JSON.stringify(journal())).not.toContain('ZADZWON');
});

test('a link to a page that tells of an outcome shows how things stand', async ({ page }) => {
  await openHome(page, 'Adam');
  for (const [address, heading] of [
    ['Blik1SetUpWithoutCode', 'Płatności są włączone'],
    ['Blik51CodeCancel', 'Płatności są włączone'],
    ['Blik51ServerUnavailable', 'Płatności są włączone'],
    ['FormSaved', 'Moje zgłoszenia'],
  ] as const) {
    await page.goto(`/Zivrana/${address}`);
    await expect(page.getByRole('heading', { name: heading })).toBeVisible();
  }
});

test('without a sign-in one comes to the welcome section; after the session has ended, the card stays', async ({
  page,
}) => {
  await page.goto('/Zivrana/Info');
  await expect(page).toHaveURL(/Home2/);
  await signInAs(page, 'Anna');
  switchCall(DataActionGetCustomer, { status: 401 });
  await page.goto('/Zivrana/Info');
  await expect(page.getByRole('heading', { name: 'Zaloguj się ponownie' })).toBeVisible();
  await menuItem(page, 'Karta').click();
  await expect(page.locator('#KXCard canvas')).toBeVisible();
  await menuItem(page, 'Zamknij kartę').click();
  await page.getByRole('button', { name: 'Zaloguj się' }).click();
  await expect(page.getByRole('textbox', { name: 'Numer telefonu' })).toBeVisible();
});

test('the notice of a technical break stays, also after a look at the card, until the break is over', async ({
  page,
}) => {
  const notice = page.getByRole('heading', { name: 'Przerwa techniczna' });
  const close = page.getByRole('button', { name: 'Zamknij' });
  technicalBreak.value.isOn = true;
  await signInAs(page, 'Anna');
  await page.goto('/');
  await expect(notice).toBeVisible();
  await expect(page.getByText('Wrócimy około 6:00')).toBeVisible();
  await page.getByRole('button', { name: 'Pokaż kartę' }).click();
  await expect(page.getByRole('img', { name: 'Kod do zeskanowania' })).toBeVisible();
  await comeBack(page);
  await close.click();
  await expect(notice).toBeVisible();
  await page.reload();
  await expect(notice).toBeVisible();
  // There is only one notice, although the break was found several times.
  await close.click();
  await expect(page.getByRole('button', { name: 'Zobacz swoje okazje' })).toBeVisible();
  await comeBack(page);
  await expect(notice).toBeVisible();
  technicalBreak.value.isOn = false;
  await comeBack(page);
  await expect(page).toHaveURL(/Home2/);
});

test('after a start without a connection, a technical break is told as soon as there is one', async ({
  page,
  context,
}) => {
  await page.goto('/');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await context.setOffline(true);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  technicalBreak.value.isOn = true;
  await context.setOffline(false);
  await expect(page.getByRole('heading', { name: 'Przerwa techniczna' })).toBeVisible();
});

test('an old version is stopped, with a button only where a newer one can be installed', async ({ page }) => {
  const DeviceFacts = {
    operatingSystem: 'Android',
    platform: 'android',
    systemVersion: '14',
    appVersion: '1.0',
  };
  await page.addInitScript((facts) => {
    Object.assign(globalThis, { simulatedPhone: { facilities: { DeviceFacts: facts } } });
  }, DeviceFacts);
  appVersions.value.LeastVersion = '1.1';
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Home2?ShowSectionNumber=1');
  await expect(page.getByRole('heading', { name: 'Zaktualizuj aplikację' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pobierz nową wersję' })).toBeEnabled();
  appVersions.value.NeededAndroid = 15;
  await page.reload();
  await expect(page.getByText('Zaktualizuj system telefonu')).toBeVisible();
  await expect(page.getByRole('button', { name: 'Pobierz nową wersję' })).toBeHidden();
  // Tested without a restart, because phones keep an app open for weeks.
  appVersions.value.LeastVersion = '1.0';
  await comeBack(page);
  await expect(page.getByRole('heading', { name: 'Okazje dla Ciebie' })).toBeVisible();
  await menuItem(page, 'Więcej').click();
  await page.getByRole('button', { name: 'Ustawienia' }).click();
  await expect(page.getByRole('heading', { name: 'Ustawienia' })).toBeVisible();
  appVersions.value.LeastVersion = '1.1';
  // The app asks once an hour.
  await page.clock.setFixedTime(Date.now() + 3_600_000);
  await comeBack(page);
  await expect(page.getByRole('heading', { name: 'Zaktualizuj aplikację' })).toBeVisible();
});

test('a logout without a connection leaves an empty phone, and is reported later', async ({
  page,
  context,
}) => {
  await openHome(page);
  await expect(page.getByRole('heading', { name: 'Okazje dla Ciebie' })).toBeVisible();
  await page.goto('/Zivrana/LogOut');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  clearJournal();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Wyloguj się' }).click();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
  await context.setOffline(false);
  await expect.poll(() => journal(LogoutUser).length).toBe(1);
  await page.reload();
  await expect(page.getByRole('button', { name: 'Zaloguj się' })).toBeVisible();
});

test('a language that the back end was not told of reaches the offers at the next start', async ({
  page,
}) => {
  await openHome(page);
  const offers = page.locator('#HomePage');
  await expect(offers.getByText('Chipsy solone').first()).toBeVisible();
  switchCall(ServerDataSync_ChangeLanguage, { status: 500 });
  await page.goto('/Zivrana/ChangeLanguage');
  await page.getByRole('radio', { name: 'English' }).click();
  await expect(page.getByRole('heading', { name: 'Settings' })).toBeVisible();
  switchCall(ServerDataSync_ChangeLanguage);
  await page.goto('/Zivrana/Home2?ShowSectionNumber=1');
  await expect(page.getByRole('heading', { name: 'Offers for you' })).toBeVisible();
  await expect(offers.getByText('Chipsy solone')).toHaveCount(0);
});
