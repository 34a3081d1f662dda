import { expect, type Page } from '@playwright/test';
import { journal } from '../backend/journal.ts';
import { holdCall, switchCall } from '../backend/switches.ts';
import { now } from '../src/runtime/values/dateTime.ts';
import {
  Customer_SaveTicketForm,
  DataActionGetFormFieldsVisibility,
  DataActionGetFormParentItem,
} from '../src/service/form/complaint/formCalls.ts';
import { SaveImageFileByDataURL } from '../src/service/photos/photoCalls.ts';
import { CreateCustomerTicketMessage, DataActionGetMessages } from '../src/service/tickets/ticketCalls.ts';
import { signInAs } from '../test/signInAs.ts';
import { pressBackKey } from './pressBackKey.ts';
import { test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

/** Picks a photo as large as phones take them. */
async function pickPhoto(page: Page): Promise<void> {
  const photo = await page.evaluate(async () => {
    const canvas = new OffscreenCanvas(4000, 3000);
    canvas.getContext('2d')?.fillRect(0, 0, 2000, 3000);
    return [...new Uint8Array(await (await canvas.convertToBlob()).arrayBuffer())];
  });
  const file = { name: 'karton.png', mimeType: 'image/png', buffer: Buffer.from(photo) };
  await page.locator('input[type=file]').setInputFiles(file);
}

async function addPhoto(page: Page): Promise<void> {
  await pickPhoto(page);
  await expect(page.locator('.photo-tiles img')).toBeVisible();
}

/** The width and height of the photos as they were sent. */
const sizesOfSentPhotos = (page: Page) =>
  Promise.all(
    journal(SaveImageFileByDataURL).map(({ request }) =>
      page.evaluate(
        async (address) => {
          const { width, height } = await createImageBitmap(await (await fetch(address)).blob());
          return [width, height];
        },
        (request as { inputs: { DataURL: string } }).inputs.DataURL,
      ),
    ),
  );

const praise = '/Zivrana/Form?ItemId=5&ReceiptsId=0';
const whatHappened = (page: Page) => page.getByLabel('Co się stało?');

async function sendForm(page: Page): Promise<void> {
  await button(page, 'Dalej').click();
  await page.getByLabel('Znam politykę prywatności.').check();
  await button(page, 'Wyślij').click();
}

test('a complaint finds its topic, says what is missing, and arrives with its photo', async ({ page }) => {
  // Has no store of his own that the form could fill in.
  await signInAs(page, 'Tomek');
  await page.goto('/Zivrana/Type');
  for (const topic of ['Produkty', 'Produkty pakowane', 'Jakość produktu'])
    await page.getByRole('button', { name: topic, exact: true }).click();
  await button(page, 'Dalej').click();
  await expect(page.getByText('Wybierz sklep, którego dotyczy sprawa.')).toBeVisible();
  await button(page, /^Sklep/).click();
  await page.getByRole('searchbox').fill('krakow lipowa');
  await button(page, /^Kraków, Lipowa/).click();
  await page.getByLabel('Dokładna nazwa produktu').fill('Mleko 2%');
  await button(page, 'Dalej').click();
  await expect(page.getByText('Uzupełnij to pole.')).toHaveCount(1);
  await whatHappened(page).fill('Mleko było kwaśne.');
  await addPhoto(page);
  await button(page, 'Dalej').click();
  await page.getByLabel('Telefonicznie').check();
  await page.getByLabel('Znam politykę prywatności.').check();
  await button(page, 'Wyślij').click();
  await button(page, 'Moje zgłoszenia').click();
  await expect(heading(page, 'Moje zgłoszenia')).toBeVisible();
  await pressBackKey(page);
  await expect(heading(page, 'Dziękujemy, mamy Twoje zgłoszenie')).toBeVisible();
  await button(page, 'Moje zgłoszenia').click();
  await button(page, /Nowe.*Jakość produktu/).click();
  await expect(page.getByText('Mleko było kwaśne.')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Zdjęcie 1' })).toBeVisible();
  expect(await sizesOfSentPhotos(page)).toEqual([[1600, 1200]]);
});

test('a draft survives the back key, a restart and a failed sending, and missing photos are told', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Type');
  await button(page, 'Pochwała lub pomysł').click();
  await whatHappened(page).fill('Pani Basia z kasy jest wspaniała!');
  await pressBackKey(page);
  await button(page, /^Niewysłane zgłoszenie *Pochwała lub pomysł/).click();
  await expect(whatHappened(page)).toHaveValue(/Basia/);
  const save = holdCall(SaveImageFileByDataURL);
  await pickPhoto(page);
  await expect(page.getByText('Dodajemy…')).toBeVisible();
  await page.goto('/Zivrana/LogOut');
  save();
  await expect(page.getByText('Niewysłana wiadomość')).toBeVisible();
  await page.goto(praise);
  await expect(whatHappened(page)).toHaveValue(/Basia/);
  await expect(page.getByText('Nie wszystkie wybrane zdjęcia')).toBeVisible();
  switchCall(Customer_SaveTicketForm, { status: 500 });
  await sendForm(page);
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  switchCall(Customer_SaveTicketForm);
  await button(page, 'Wyślij').click();
  await expect(heading(page, 'Dziękujemy, mamy Twoje zgłoszenie')).toBeVisible();
  await page.goto(praise);
  await expect(whatHappened(page)).toHaveValue('');
});

test('the complaint that is confirmed is the one on the form, also after a lost answer', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Type');
  await button(page, 'Pochwała lub pomysł').click();
  await whatHappened(page).fill('Pani Basia jest wspaniała!');
  const answer = holdCall(Customer_SaveTicketForm, { isLost: true });
  await sendForm(page);
  await expect(page.getByLabel('Znam politykę prywatności.')).toBeDisabled();
  await pressBackKey(page);
  await expect(page.getByText('Wysyłamy Twoje zgłoszenie.')).toBeVisible();
  answer();
  await expect(page.getByText('Nie udało się połączyć')).toBeVisible();
  switchCall(Customer_SaveTicketForm);
  await button(page, 'Wróć do szczegółów').click();
  await whatHappened(page).fill('Pan Jan też!');
  await addPhoto(page);
  await button(page, 'Dalej').click();
  await button(page, 'Wyślij').click();
  await button(page, 'Moje zgłoszenia').click();
  // The first one had arrived: what was written after it is another one.
  await expect(button(page, /Nowe.*Pochwała/)).toHaveCount(2);
  await button(page, /Nowe.*Pochwała/)
    .first()
    .click();
  await expect(page.getByText('Pan Jan też!')).toBeVisible();
  await expect(page.getByRole('img', { name: 'Zdjęcie 1' })).toBeVisible();
});

test('a link in a table of contents leads to its chapter, and the ways back still work', async ({ page }) => {
  const places = ['Opakowanie', 'cookie', 'Rabat 50%'];
  const contents = places.map((place) => `<li><a href="#${place}">${place}</a></li>`).join('');
  const chapters = places.map((place) => `<h3 id="${place}">${place}</h3>${'<p>Zachowaj.</p>'.repeat(30)}`);
  const Description_PL = `<ul>${contents}</ul><details><summary>Więcej</summary>${chapters.join('')}</details>`;
  switchCall(DataActionGetFormParentItem, { answer: { outputs: { Description_PL } } });
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Type');
  await button(page, 'Pochwała lub pomysł').click();
  for (const place of places) {
    const link = page.getByRole('link', { name: place });
    const { height = 0 } = (await link.boundingBox()) ?? {};
    await link.click({ position: { x: 9, y: height - 1 } });
    await expect(heading(page, place)).toBeInViewport();
    expect((await heading(page, place).boundingBox())?.y).toBeLessThan(120);
  }
  await pressBackKey(page);
  await expect(heading(page, 'Czego dotyczy sprawa?')).toBeVisible();
});

test('the form fills in the customer’s own store, also when that arrives after the form', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Form?ItemId=112&ReceiptsId=0');
  await expect(button(page, /^Sklep Warszawa, Polna 1/)).toBeVisible();
});

test('a complaint that is cancelled is gone', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto(praise);
  await whatHappened(page).fill('Jednak nie.');
  await button(page, 'Dalej').click();
  await button(page, 'Anuluj').click();
  await page.getByRole('button', { name: 'Usuń', exact: true }).click();
  await expect(heading(page, 'Czego dotyczy sprawa?')).toBeVisible();
  await expect(button(page, 'Niewysłane zgłoszenie')).toBeHidden();
  await button(page, 'Pochwała lub pomysł').click();
  await expect(whatHappened(page)).toHaveValue('');
});

test('an unsent complaint is deleted only after a question, also when its topic has been closed', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  await page.goto(praise);
  await whatHappened(page).fill('Jednak nie.');
  await page.reload();
  await button(page, 'Zacznij od nowa').click();
  await button(page, 'Zostaw').click();
  await expect(whatHappened(page)).toHaveValue('Jednak nie.');
  switchCall(DataActionGetFormFieldsVisibility, { answer: { outputs: { Response: [] } } });
  await page.reload();
  await expect(page.getByText('Jednak nie.')).toBeVisible();
  await button(page, 'Usuń niewysłane zgłoszenie').click();
  await page.getByRole('button', { name: 'Usuń', exact: true }).click();
  await expect(heading(page, 'Czego dotyczy sprawa?')).toBeVisible();
  await expect(button(page, 'Niewysłane zgłoszenie')).toBeHidden();
});

test('a conversation opens at its newest message, takes a reply once, and shows the answer', async ({
  page,
}) => {
  await page.clock.install();
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/YourSubmissions?From=1');
  await button(page, /Uszkodzone opakowanie/).click();
  await expect(page.getByText('Partię sprawdzimy u dostawcy.')).toBeInViewport();
  await page.getByPlaceholder('Napisz odpowiedź').fill('Dziękuję!');
  switchCall(CreateCustomerTicketMessage, { delay: 300 });
  await button(page, 'Wyślij').dblclick();
  await expect(page.getByText('Twoja odpowiedź została wysłana.')).toBeVisible();
  await button(page, /W trakcie.*Uszkodzone opakowanie/).click();
  await expect(page.getByText('Dziękuję!', { exact: true })).toBeInViewport();
  expect(journal(CreateCustomerTicketMessage)).toHaveLength(1);
  const answer = { Id: 1, Message: 'Oddamy Ci pieniądze.', CreatedDateTime: now() };
  switchCall(DataActionGetMessages, { answer: { outputs: { Response: [answer] } } });
  // It is asked for once, and again when the shopper comes back to the app.
  const questions = journal(DataActionGetMessages).length;
  await page.clock.runFor('05:00');
  expect(journal(DataActionGetMessages)).toHaveLength(questions);
  for (const visibility of ['hidden', 'visible'])
    await page.evaluate((value) => {
      Object.defineProperty(document, 'visibilityState', { value, configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
    }, visibility);
  await expect(page.getByText(answer.Message)).toBeInViewport();
});

test('a sent form opens where it was tapped', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/YourSubmissions');
  await button(page, /Czystość i porządek/).click();
  const form = page.getByText('Twój formularz');
  await form.click();
  await expect(page.getByText('Zakupy w sklepie')).toBeInViewport();
  await expect(form).toBeInViewport();
});

test('the way back leads to where the customer came from', async ({ page }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/Help');
  await button(page, /^Obsługa klienta/).click();
  await button(page, /^Moje zgłoszenia/).click();
  await button(page, 'Nowe zgłoszenie').click();
  await expect(heading(page, 'Czego dotyczy sprawa?')).toBeVisible();
  await pressBackKey(page);
  await expect(heading(page, 'Moje zgłoszenia')).toBeVisible();
  await button(page, 'Wstecz').click();
  await expect(heading(page, 'Obsługa klienta')).toBeVisible();
  await button(page, 'Wstecz').click();
  await expect(heading(page, 'Pomoc')).toBeVisible();
});
