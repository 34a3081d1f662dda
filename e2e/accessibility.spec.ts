import { globSync } from 'node:fs';
import { expect, type Page } from '@playwright/test';
import { type Customer, customers } from '../backend/customers/customers.ts';
import { leaflets } from '../backend/leaflets/leaflets.ts';
import { notificationsOf } from '../backend/messages/notifications.ts';
import { offerLists } from '../backend/offers/offerLists.ts';
import { codeOf } from '../backend/products/productCode.ts';
import { forSale } from '../backend/products/products.ts';
import { ticketsOf } from '../backend/service/tickets.ts';
import { appVersions, technicalBreak } from '../backend/shell.ts';
import { languageOf } from '../src/model/configuration/Language.ts';
import { HomeSection } from '../src/model/HomeSection.ts';
import { addressOf, type Screen } from '../src/runtime/navigation/screen.ts';
import { Home2 } from '../src/screens/home.ts';
import { LeafletDetails, LeafletSearch } from '../src/screens/leaflets.ts';
import * as menu from '../src/screens/menu.ts';
import { NotificationDetails } from '../src/screens/notifications.ts';
import * as offers from '../src/screens/offers.ts';
import { NewForceShowLegalDocuments, OnBoarding } from '../src/screens/onboarding.ts';
import * as service from '../src/screens/service.ts';
import { ApplicationIsOutdated, TechnicalBreakScreen } from '../src/screens/shell.ts';
import { signInAs } from '../test/signInAs.ts';
import { barriersOn } from './barriers.ts';
import { openHome } from './openHome.ts';
import { test } from './test.ts';

const modules = await Promise.all(globSync('src/screens/*.ts').map((file) => import(`../${file}`)));
const screens = modules.flatMap((module) => Object.values<Screen>(module));

/** Addresses with inputs, for screens that show little without them, or that look different with them. */
function examples(customer: Customer): string[] {
  const language = languageOf(customer.locale);
  const [personal] = offerLists.J4y(customer);
  const [product] = offerLists.Qorm(customer);
  const promotion = offerLists.J4y(customer).find(({ ActionId }) => ActionId);
  const LeafletVersionId = leaflets(language)[0]?.versionId;
  const [message] = notificationsOf(customer, 1, language);
  return [
    ...Object.values(HomeSection).map((ShowSectionNumber) => addressOf(Home2, { ShowSectionNumber })),
    addressOf(offers.SppPage, { SppId: product?.SppId, Type: 'Qorm' }),
    addressOf(offers.ActionPage, { ActionId: promotion?.ActionId, Type: 'J4y' }),
    addressOf(offers.CarouselList, { CarouselId: 1, Title: 'Grill' }),
    addressOf(offers.KippletsSuccess, { OfferExtId: personal?.OfferIdExt, IsJolterama2nd: true }),
    addressOf(offers.ScanProduct, { TypeEan: true }),
    addressOf(offers.ScanProduct, { ScanedCode: forSale[0] && codeOf(forSale[0]) }),
    addressOf(LeafletDetails, { LeafletVersionId }),
    addressOf(LeafletSearch, { LeafletVersionId }),
    addressOf(NotificationDetails, { NotificationId: message?.NotificationId }),
    addressOf(menu.AcceptedLegalAndTerms, { IsShownOnly: true }),
    addressOf(menu.FAQTopicList, { FAQCategoryId: 1 }),
    addressOf(menu.FAQTopicDetails, { FAQTopicId: 1 }),
    addressOf(service.Category, { ItemId: 1 }),
    addressOf(service.Subcategory, { ItemId: 11 }),
    addressOf(service.Form, { ItemId: 111 }),
    addressOf(service.Ticket, { Ticket_ID: ticketsOf(customer)[0]?.id }),
  ];
}

/** Opens a screen without loading the app anew, which would take minutes for all screens. */
async function open(page: Page, address: string): Promise<void> {
  await page.evaluate((to) => {
    document.querySelector('main')?.setAttribute('data-left', '');
    history.pushState({ ...history.state, depth: history.state.depth + 1 }, '', to);
    dispatchEvent(new PopStateEvent('popstate'));
  }, address);
  await expect(page.locator('[data-left]')).toHaveCount(0);
}

async function expectNoBarriers(page: Page, address: string): Promise<void> {
  await expect(page.locator('main').filter({ visible: true })).not.toBeEmpty();
  await expect(page.locator('.page-progress')).toHaveCount(0);
  await expect(page).toHaveURL(({ pathname }) => pathname === address.split('?')[0]);
  // The page may still be loading, so only barriers that stay count.
  await expect
    .configure({ soft: true })
    .poll(() => barriersOn(page), { message: address, timeout: 60_000 })
    .toEqual([]);
}

const parts = [0, 1, 2, 3];
const customersByLanguage = { Polish: 'Anna', English: 'Emily' };
/** Screens that hold a shopper up. Some close by themselves when there is no reason for them. */
const hindrances = screens.filter(({ isPassing }) => isPassing);

/** Screens that lead a customer on who is signed in, or has accepted all documents. */
const forSomeOnly: Screen[] = [OnBoarding, NewForceShowLegalDocuments];

for (const [language, firstName] of Object.entries(customersByLanguage)) {
  for (const part of parts)
    test(`no screen has barriers, in ${language}, part ${part + 1}`, async ({ page }) => {
      test.setTimeout(180_000);
      const customer = customers.value.find((one) => one.firstName === firstName);
      if (!customer) throw new Error(`nobody is called ${firstName}`);
      const withInputs = examples(customer);
      const others = screens
        .filter((screen) => !screen.isPassing && !forSomeOnly.includes(screen))
        .map((screen) => addressOf(screen, {}))
        .filter((address) => !withInputs.some((example) => example.startsWith(`${address}?`)));
      await openHome(page, firstName);
      // Visible when the phone has all lists of offers.
      await expect(page.locator('#HomePage').getByRole('article').first()).toBeVisible();
      await expect(page.locator('#HomePage ul[aria-busy=true]')).toHaveCount(0, { timeout: 60_000 });
      for (const address of [...withInputs, ...others].filter((_, at) => at % parts.length === part)) {
        await open(page, address);
        await expectNoBarriers(page, address);
      }
    });

  test(`the sign-in has no barriers, in ${language}`, async ({ page }) => {
    const locale = customers.value.find((one) => one.firstName === firstName)?.locale;
    await page.addInitScript((own) => localStorage.setItem('Language.Locale', JSON.stringify(own)), locale);
    const address = addressOf(OnBoarding, {});
    await page.goto(address);
    await expectNoBarriers(page, address);
  });

  test(`screens that hold a shopper up have no barriers, in ${language}`, async ({ page }) => {
    await page.addInitScript(() => {
      const facts = { operatingSystem: 'Android', systemVersion: '14', appVersion: '1.0.0' };
      globalThis.simulatedPhone = { facilities: { DeviceFacts: facts } };
    });
    await signInAs(page, firstName);
    for (const screen of hindrances) {
      appVersions.value.LeastVersion = screen === ApplicationIsOutdated ? '2.0.0' : '';
      technicalBreak.value.isOn = screen === TechnicalBreakScreen;
      const address = addressOf(screen, {});
      await page.goto(address);
      await expectNoBarriers(page, address);
    }
  });
}

test('new documents have no barriers', async ({ page }) => {
  await signInAs(page, 'Jan');
  const address = addressOf(NewForceShowLegalDocuments, {});
  await page.goto(address);
  await expectNoBarriers(page, address);
});
