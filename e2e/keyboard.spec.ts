import { expect, type Locator } from '@playwright/test';
import { holdCall, switchCall } from '../backend/switches.ts';
import { HasUserTickets } from '../src/menu/more/moreCalls.ts';
import { GetCustomer } from '../src/menu/profile/customerCalls.ts';
import { DataActionGetTimeout } from '../src/onboarding/phone/phoneCalls.ts';
import { DataActionGetCompaintList } from '../src/service/tickets/ticketCalls.ts';
import { signInAs } from '../test/signInAs.ts';
import { menuItem, openHome } from './openHome.ts';
import { test } from './test.ts';

async function tabTo(control: Locator): Promise<void> {
  while (!(await control.evaluate((element) => element === document.activeElement)))
    await control.page().keyboard.press('Tab');
}

test('a keyboard leads from the first page through a story to an offer, and back', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const press = (key: string) => page.keyboard.press(key);
  await signInAs(page, 'Anna');
  await page.goto('/');
  await expect(page.getByRole('heading', { name: 'Dzień dobry, Anna' })).toBeFocused();
  await tabTo(button('Zobacz swoje okazje'));
  await press('Enter');
  await expect(page.getByRole('main', { name: 'Start' })).toBeFocused();

  await tabTo(button('Nowy tydzień'));
  await press('Enter');
  const story = page.getByRole('region', { name: 'Nowy tydzień' });
  const said = page.getByRole('dialog').getByRole('status').filter({ hasText: 'Strona' });
  await tabTo(story.getByRole('button', { name: 'Zatrzymaj' }));
  await press('Enter');
  // It may have gone on meanwhile.
  await press('ArrowLeft');
  await press('ArrowLeft');
  await expect(said).toHaveText('Nowy tydzień. Strona 1 z 3');
  await press('ArrowRight');
  await tabTo(button('Następna strona'));
  await press('Enter');
  await expect(said).toHaveText('Nowy tydzień. Strona 3 z 3');
  await tabTo(story.getByRole('button', { name: 'Odtwarzaj' }));
  // The next story comes by itself, and takes the focus along.
  await press('Enter');
  await expect(page.getByRole('dialog', { name: 'Na grill' })).toBeFocused();
  await press('Escape');
  await expect(button('Nowy tydzień, obejrzane')).toBeFocused();

  const heading = page.getByRole('heading', { name: 'Woda niegazowana, 1,5 l' }).first();
  const offer = heading.getByRole('button');
  await tabTo(offer);
  await expect(offer).toBeInViewport({ ratio: 1 });
  await press('Enter');
  await expect(page.getByRole('heading', { name: 'Szczegóły' })).toBeFocused();
  await tabTo(button('Wstecz'));
  await press('Enter');
  await expect(offer).toBeFocused();
  await expect(offer).toBeInViewport({ ratio: 1 });

  const list = page.getByRole('region', { name: 'Okazje dla Ciebie' });
  await list.getByRole('button', { name: 'Pomiń tę listę' }).focus();
  await press('Enter');
  await expect(list.locator(':focus')).toHaveCount(0);
  await expect(page.getByRole('main').locator(':focus')).toHaveCount(1);
});

test('a screen reader hears of long waits, and goes back to the control that led away', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  const said = (text: string) => expect(page.getByRole('status').getByText(text)).toBeAttached();
  await openHome(page);
  await menuItem(page, 'Więcej').click();
  const answerWhetherAny = holdCall(HasUserTickets);
  await button('Obsługa klienta').click();
  await said('Chwileczkę…');
  answerWhetherAny();
  const answerWhich = holdCall(DataActionGetCompaintList);
  await button('Moje zgłoszenia').click();
  await said('Wczytujemy…');
  answerWhich();
  await said('Gotowe');
  await page.goBack();
  await expect(button('Moje zgłoszenia')).toBeFocused();
});

test('a screen reader does not hear of a wait on a screen that has been left', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  const said = (text: string) => page.getByRole('status').getByText(text);
  await openHome(page);
  await menuItem(page, 'Więcej').click();
  holdCall(HasUserTickets);
  await button('Obsługa klienta').click();
  await expect(said('Chwileczkę…')).toBeAttached();
  await button('Profil').click();
  const answer = holdCall(GetCustomer);
  await button('Moje dane').click();
  await expect(said('Wczytujemy…')).toBeAttached();
  answer();
  await expect(said('Gotowe')).toBeAttached();
});

test('a screen reader hears that another code can be sent, and that it is on its way', async ({ page }) => {
  const button = (name: string) => page.getByRole('button', { name });
  const said = (text: string) => expect(page.getByRole('status').getByText(text)).toBeAttached();
  switchCall(DataActionGetTimeout, { status: 500 });
  await page.goto('/');
  await button('Zaloguj się').click();
  await page.getByRole('textbox', { name: 'Numer telefonu' }).pressSequentially('500000001');
  await button('Dalej').click();
  await said('Możesz wysłać nowy kod.');
  await button('Wyślij nowy kod').click();
  await expect(
    page.getByRole('group', { name: 'Wpisz nowy kod' }).getByRole('textbox').first(),
  ).toBeFocused();
});

test('a keyboard comes from the list of stores to the map, where no details cover its pins', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/StoreMap');
  await page.getByRole('button', { name: 'Mapa', exact: true }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Sklepy', level: 1 })).toBeFocused();
  await page.goto('/Zivrana/StoreMap?InitialStoreId=50001');
  const details = page.getByRole('heading', { name: 'Polna 1' });
  await expect(details).toBeVisible();
  for (const _ of [1, 2, 3]) await page.getByRole('button', { name: 'Oddal' }).press('Enter');
  await tabTo(page.getByRole('button', { name: 'Mój sklep' }));
  await expect(details).toBeVisible();
  await tabTo(page.getByRole('button', { name: 'Ogrodowa 24' }));
  await expect(details).toBeHidden();
});
