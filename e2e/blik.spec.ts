/*
 * Follows BLIK payments from the terms to switching them off, and reads the outcome from the
 * card's code as well as from the page. acceptTerms takes one of two ways, with a code or at the
 * till, and activate goes on along the first until the app waits for the bank. Which code is typed
 * decides how that ends: 777120 succeeds, 777121 stays open and 777123 fails. switchCall and
 * holdCall change how the back end answers, and journal shows which calls have reached it.
 */
import { expect, type Locator, type Page } from '@playwright/test';
import { journal } from '../backend/journal.ts';
import { holdCall, switchCall } from '../backend/switches.ts';
import {
  AcceptPaymentLegalDocuments,
  Customer_SetPaymentsSettings,
  DezactivateOneClick_Blik,
  StartBlikActivationProcessing,
} from '../src/card/blik/blikCalls.ts';
import { cardCalls } from '../src/card/cardCalls.ts';
import { ServerDataSync_CustomerData } from '../src/sync/units/OfflineDataSync_CustomerData.ts';
import { ServerDataSync_1_CustomerSettings } from '../src/sync/units/OfflineDataSyncProc_1_CustomerSettings.ts';
import { comeBack } from './comeAndGo.ts';
import { menuItem, openHome } from './openHome.ts';
import { scanDisplay } from './scanCard.ts';
import { test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
/**
 * The code is a drawing, so no text on the page can be awaited. It is scanned again and again
 * until it has the form.
 */
const expectCode = (page: Page, form: RegExp) => expect.poll(() => scanDisplay(page)).toMatch(form);
/**
 * A code that pays starts with 1 and the card number, each followed by a comma, while the card
 * alone gives the bare number up to its end. So "1,2990012345678," fits the first form, and
 * "2990012345678" fits the second.
 */
const pays = /^1,29900\d+,/;
const cardAlone = /^29900\d+$/;

async function acceptTerms(page: Page, way: string): Promise<void> {
  await openHome(page);
  await menuItem(page, 'Karta').click();
  await button(page, 'Aktywuj płatności BLIK').click();
  await expect(button(page, way)).toBeDisabled();
  await page.getByRole('checkbox').check();
  // A double tap must not accept the terms twice. The first test below counts the calls that this
  // leads to.
  await button(page, way).dblclick();
}

/** Gives the app a phone whose owner has copied a text. */
const copy = (page: Page, copied: string) =>
  page.addInitScript((text) => {
    // The script runs before the page's own at each load, so copy has to be called before the app
    // is opened. The text is handed over as an argument, because the function runs in the page and
    // cannot see the test's variables.
    const Clipboard = { readText: async () => text };
    Object.assign(globalThis, { simulatedPhone: { facilities: { Clipboard } } });
  }, copied);

async function enterCode(page: Page, code: string): Promise<void> {
  await page.getByRole('textbox', { name: 'Kod BLIK' }).pressSequentially(code);
  await button(page, 'Potwierdź').click();
}

async function activate(page: Page, code: string): Promise<void> {
  await acceptTerms(page, 'Dalej z kodem BLIK');
  await button(page, 'Mam kod').click();
  await enterCode(page, code);
  await expect(button(page, 'Anuluj aktywację')).toBeVisible();
}

test('a restart in the middle loses nothing, and the card pays', async ({ page }) => {
  await activate(page, '777120');
  expect(journal(AcceptPaymentLegalDocuments)).toHaveLength(1);
  // The code must stay out of both the address and the storage, although the activation itself has
  // to survive the reload that follows.
  const kept = await page.evaluate(() => location.href + JSON.stringify(localStorage));
  expect(kept).not.toContain('777120');

  await page.reload();
  await expect(heading(page, 'Płatności BLIK są aktywne')).toBeVisible();
  // Still one call after the reload: the app went on waiting for the bank's answer and did not
  // send the code again.
  expect(journal(StartBlikActivationProcessing)).toHaveLength(1);
  // An array matches only at equal length, so this also proves that the settings were sent just
  // once.
  expect(journal(Customer_SetPaymentsSettings)).toMatchObject([
    { request: { inputs: { IsBlikFullSetUp: true, IsBlikPaymentOn: true } } },
  ]);
  await button(page, 'Gotowe').click();
  await expectCode(page, pays);
});

test('a code of six digits can be confirmed, typed or pasted, and one that is too long is shown in full', async ({
  page,
}) => {
  // The space and the line break have to be gone once the text is pasted below.
  await copy(page, ' 777120\n');
  await openHome(page);
  await page.goto('/Zivrana/Blik3Code');
  const code = page.getByRole('textbox', { name: 'Kod BLIK' });
  const confirm = button(page, 'Potwierdź');
  await expect(code).toBeFocused();
  await code.pressSequentially('12345');
  await expect(confirm).toBeHidden();
  const top = async (element: Locator) => (await element.boundingBox())?.y ?? 0;
  const place = await top(code);
  await code.press('6');
  await expect(confirm).toBeVisible();
  // The button that appears with the sixth digit must not push the field away under the customer's
  // finger.
  expect(await top(code)).toBe(place);
  // The height that the keyboard leaves.
  await page.setViewportSize({ width: 360, height: 260 });
  // Goes back to five digits first, so that the button appears anew at the small height.
  await code.fill('12345');
  await code.press('6');
  // The button has to start at least 60 pixels below the top of the field, so that it does not
  // cover it.
  await expect.poll(async () => (await top(confirm)) - (await top(code))).toBeGreaterThanOrEqual(60);
  // The space does not count: these are six digits.
  await code.fill('123 456');
  await expect(confirm).toBeVisible();
  await code.fill('12345678');
  // Looks for text on the page, which the value of a field is not, so the digits have to be
  // written out as well.
  await expect(page.getByText('12345678')).toBeVisible();
  await expect(page.getByText('Kod BLIK ma 6 cyfr')).toBeVisible();
  await expect(confirm).toBeHidden();
  await button(page, 'WKLEJ KOD').click();
  await expect(code).toHaveValue('777120');
  await expect(confirm).toBeVisible();
});

test('until the bank answers, the card can be shown, and the activation cancelled', async ({
  page,
  context,
}) => {
  await activate(page, '777121');
  await button(page, 'Wstecz').click();
  await expectCode(page, cardAlone);
  await context.setOffline(true);
  // Without a connection there is no result to check, so the offer to do so goes away until the
  // phone is online again.
  await expect(button(page, 'Sprawdź wynik')).toBeHidden();
  await expect(page.getByText('Aktywacja płatności BLIK trwa')).toBeVisible();
  await expectCode(page, cardAlone);
  await context.setOffline(false);
  await button(page, 'Sprawdź wynik').click();
  await button(page, 'Anuluj aktywację').click();
  await expect(heading(page, 'Aktywacja anulowana')).toBeVisible();
  await button(page, 'Nie teraz').click();
  await expect(button(page, 'Aktywuj płatności BLIK')).toBeVisible();
});

test('the card leads to the bank’s decision, and pays when the bank agrees, also after a restart during the sending', async ({
  page,
}) => {
  await activate(page, '777123');
  await button(page, 'Wstecz').click();
  await expect(page.getByText('Bank odpowiedział')).toBeVisible();
  await expectCode(page, cardAlone);
  await button(page, 'Sprawdź wynik').click();
  await expect(heading(page, 'Nie udało się włączyć płatności')).toBeFocused();
  await button(page, 'Spróbuj z nowym kodem').click();
  const arrive = holdCall(StartBlikActivationProcessing);
  // Starts to listen before the code is sent, since a request that has already left would be
  // missed. It is awaited only after the tap.
  const sent = page.waitForRequest((request) => request.url().endsWith(StartBlikActivationProcessing.path));
  await enterCode(page, '777120');
  await sent;
  // The request has left but is held, so the app starts anew without knowing whether its code
  // arrived. It has to treat the activation as running.
  await page.reload();
  await expect(button(page, 'Anuluj aktywację')).toBeVisible();
  arrive();
  await button(page, 'Wstecz').click();
  await expectCode(page, pays);
});

test('payments that were set up for the till are switched off, and stay off on the way back', async ({
  page,
}) => {
  await acceptTerms(page, 'Aktywuj w sklepie przy kasie');
  await expect(heading(page, 'Dokończ przy kasie')).toBeVisible();
  await button(page, 'Gotowe').click();
  await expectCode(page, pays);

  await page.goto('/Zivrana/BlikMenu');
  await button(page, 'Wyłącz płatności').click();
  await expect(heading(page, 'Wyłączyć płatności BLIK?')).toBeVisible();
  const answer = holdCall(DezactivateOneClick_Blik);
  // The refresh of the customer's data is made to fail while the payments are being switched off,
  // so old data stays on the phone.
  switchCall(ServerDataSync_CustomerData, { status: 500 });
  await button(page, 'Wyłącz płatności').click();
  await expect(button(page, 'Zostaw włączone')).toBeDisabled();
  answer();
  await expect(heading(page, 'Płatności BLIK są wyłączone')).toBeVisible();
  // Waits until the refresh has failed. Without this, the same heading below would be checked too
  // early to show that the failure does not change it.
  await expect.poll(() => journal(ServerDataSync_CustomerData).at(-1)?.status).toBe(500);
  await expect(heading(page, 'Płatności BLIK są wyłączone')).toBeVisible();
  // An address from the setting up, as on the way back. It must not show the payments as set up.
  await page.goto('/Zivrana/Blik1SetUpWithoutCode');
  await expect(heading(page, 'Płatności są wyłączone')).toBeVisible();
});

test('payments that were switched off without an answer are not shown as on', async ({ page }) => {
  await openHome(page, 'Adam');
  await menuItem(page, 'Więcej').click();
  await button(page, 'Płatności BLIK bez kodu').click();
  await button(page, 'Wyłącz płatności').click();
  // The back end switches the payments off, but its answer does not arrive. With the settings call
  // failing too, the app cannot find out.
  switchCall(DezactivateOneClick_Blik, { isLost: true });
  switchCall(ServerDataSync_1_CustomerSettings, { status: 503 });
  await button(page, 'Wyłącz płatności').click();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  // Answers again before the tap, so that the app can learn that there is nothing left to leave
  // on.
  switchCall(ServerDataSync_1_CustomerSettings);
  await button(page, 'Zostaw włączone').click();
  await expect(heading(page, 'Płatności są wyłączone')).toBeVisible();
});

test('payments that were set up from the menu are switched on at the card', async ({ page }) => {
  await openHome(page);
  // Waits until the card has been drawn without payments, so that it has to change later.
  await expect(page.locator('#KXCard canvas')).toBeAttached();
  await menuItem(page, 'Więcej').click();
  await button(page, 'Płatności BLIK bez kodu').click();
  await button(page, 'Włącz płatności').click();
  await button(page, 'Wstecz').click();
  await button(page, 'Włącz płatności').click();
  await page.getByRole('checkbox').check();
  await button(page, 'Aktywuj w sklepie przy kasie').click();
  await expect(heading(page, 'Dokończ przy kasie')).toBeVisible();
  await expect(page.getByText('wybierz pod nią „Aktywuj płatności BLIK”')).toBeVisible();
  await button(page, 'Gotowe').click();
  await menuItem(page, 'Karta').click();
  // Setting up from the menu leaves the code as it was. It pays only after the tap at the card
  // below.
  await expectCode(page, cardAlone);
  await button(page, 'Aktywuj płatności BLIK').click();
  await expect(page.getByText('Ten kod obsługuje')).toBeVisible();
  await expectCode(page, pays);
});

test('a card says when it does not pay, and the menu says the same', async ({ page }) => {
  // Slow enough for the text that the code does not pay yet to be seen before it gives way.
  switchCall(cardCalls.GetTimeStamp, { delay: 4000 });
  await openHome(page, 'Adam');
  await menuItem(page, 'Karta').click();
  await expect(page.getByText('jeszcze nie obsługuje')).toBeVisible();
  await expect(page.getByText('Ten kod obsługuje')).toBeVisible();
  const switchedOff = { answer: { user: 1010, outputs: { IsBlikFullSetUp: false } } };
  switchCall(cardCalls.GetCustomerData, switchedOff);
  await comeBack(page);
  await expect(page.getByText('są niedostępne')).toBeVisible();
  switchCall(cardCalls.GetCustomerData);
  await comeBack(page);
  await expect(page.getByText('Ten kod obsługuje')).toBeVisible();
  // The same change again, noticed this time by opening the card anew instead of coming back to
  // the app.
  switchCall(cardCalls.GetCustomerData, switchedOff);
  await menuItem(page, 'Zamknij kartę').click();
  await menuItem(page, 'Karta').click();
  await expect(page.getByText('są niedostępne')).toBeVisible();
  await page.goto('/Zivrana/BlikMenu');
  await expect(heading(page, 'Płatności są niedostępne')).toBeVisible();
});

test('without the back end, the terms cannot be accepted', async ({ page }) => {
  // Has to come first, because acceptTerms ends with the tap that sends the consent.
  switchCall(AcceptPaymentLegalDocuments, { status: 500 });
  await acceptTerms(page, 'Aktywuj w sklepie przy kasie');
  await expect(page.getByText('Nie udało się zapisać Twojej zgody')).toBeVisible();
  await expect(button(page, 'Aktywuj w sklepie przy kasie')).toBeEnabled();
});

test('a code stays until it can be sent, and after refused codes one tap leads back', async ({
  page,
  context,
}) => {
  switchCall(StartBlikActivationProcessing, { status: 500 });
  await acceptTerms(page, 'Dalej z kodem BLIK');
  await button(page, 'Mam kod').click();
  await context.setOffline(true);
  await enterCode(page, '777120');
  await expect(page.getByText('nie ma połączenia')).toBeVisible();
  await context.setOffline(false);
  // Nothing is typed again: the code has stayed in the field while there was no connection.
  await button(page, 'Potwierdź').click();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  // Once it has been sent, the code is cleared, even though the call failed.
  await expect(page.getByRole('textbox', { name: 'Kod BLIK' })).toHaveValue('');
  // The attempt without a connection did not reach the back end, so there is one call and not two.
  expect(journal(StartBlikActivationProcessing)).toHaveLength(1);
  switchCall(StartBlikActivationProcessing, { refusal: 'Kod jest nieprawidłowy' });
  await enterCode(page, '777120');
  await expect(page.getByText('Kod jest nieprawidłowy')).toBeVisible();
  // One tap has to pass over both attempts and lead to the page before the code.
  await button(page, 'Wstecz').click();
  await expect(heading(page, 'Przygotuj kod BLIK')).toBeVisible();
});
