import { expect, type Page } from '@playwright/test';
import { customers } from '../backend/customers/customers.ts';
import { answerInvitation, leaveHouseholds } from '../backend/household/memberships.ts';
import { journal } from '../backend/journal.ts';
import { switchCall } from '../backend/switches.ts';
import {
  GetGuests,
  GetHousehold,
  Household_MemberDecision,
  Household_RemoveMember,
  Household_RequestNewMemeber,
  LeaveHousehold,
} from '../src/household/householdCalls.ts';
import { signInAs } from '../test/signInAs.ts';
import { comeBack } from './comeAndGo.ts';
import { openHome } from './openHome.ts';
import { test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const inputsOf = (call: { path: string }) =>
  journal(call).map(({ request }) => (request as { inputs: object }).inputs);

const openHousehold = (page: Page) => page.goto('/Zivrana/Household');

/** As on a phone that already knows of the household. */
test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    const FeatureToggleValuesList = [{ Key: 'Household', Value: true }];
    localStorage.setItem('VQM_Common_MCW.FeatureToggleJSON', JSON.stringify({ FeatureToggleValuesList }));
  }),
);

test('a customer invites a number, is told when that fails, and can withdraw it', async ({ page }) => {
  await signInAs(page, 'Anna');
  await openHousehold(page);
  await button(page, 'Zaproś bliską osobę').click();
  const send = button(page, 'Wyślij zaproszenie');
  await expect(send).toBeDisabled();
  await page.getByLabel('Numer telefonu').fill('500000002');
  switchCall(Household_RequestNewMemeber, { status: 500 });
  await send.click();
  await expect(page.getByText('Nie udało się')).toBeVisible();
  // Only the answer gets lost.
  switchCall(Household_RequestNewMemeber, { isLost: true });
  await send.click();
  await expect(page.getByText('+48 500 000 002')).toBeVisible();
  expect(inputsOf(Household_RequestNewMemeber)).toContainEqual({ PhoneNr: '48500000002' });

  const remove = button(page, 'Usuń: +48 500 000 002');
  await remove.click();
  await button(page, 'Nie').click();
  switchCall(Household_RemoveMember, { isLost: true });
  await remove.click();
  await button(page, 'Tak').click();
  await expect(heading(page, 'Zbierajcie razem')).toBeVisible();
  await expect(page.getByText('Usunięte z listy: 1')).toBeAttached();
  await expect(page.getByText('Wysłane zaproszenia')).toHaveCount(0);
  expect(journal(Household_RemoveMember)).toHaveLength(1);
});

test('the host sees new invitations, and a removed member disappears', async ({ page }) => {
  await signInAs(page, 'Ewa');
  await openHousehold(page);
  await button(page, 'Zaproś kolejną osobę').click();
  await page.getByLabel('Numer telefonu').fill('500000002');
  const { promise: isBack, resolve: letAnswer } = Promise.withResolvers<void>();
  await page.route(`**/${Household_RequestNewMemeber.path}`, (route) => isBack.then(() => route.continue()));
  await button(page, 'Wyślij zaproszenie').click();
  await button(page, 'Wstecz').click();
  await expect(button(page, 'Usuń: Piotr')).toBeVisible();
  await button(page, 'Zaproś kolejną osobę').click();
  await page.getByLabel('Numer telefonu').fill('500000003');
  const answered = page.waitForResponse(`**/${Household_RequestNewMemeber.path}`);
  letAnswer();
  await answered;
  await expect(page.getByLabel('Numer telefonu')).toHaveValue('500000003');
  await button(page, 'Wstecz').click();
  const remove = button(page, 'Usuń: +48 500 000 002');
  await expect(remove).toBeVisible();

  await remove.click();
  await expect(button(page, 'Tak')).toBeVisible();
  switchCall(GetGuests, { status: 500 });
  const { length } = journal(GetHousehold);
  await button(page, 'Tak').click();
  await expect(remove).toBeHidden();
  await expect.poll(() => journal(GetHousehold)).toHaveLength(length + 1);
  await expect(page.getByText('Nie udało się')).toBeHidden();
});

test('the host is asked at once whether to remove a guest, and the list follows who joins and leaves', async ({
  page,
}) => {
  await signInAs(page, 'Ewa');
  await openHousehold(page);
  await expect(button(page, 'Usuń: Piotr')).toBeVisible();
  await page.context().setOffline(true);
  await button(page, 'Usuń: Piotr').click();
  await expect(page.getByText('Piotr nie będzie zbierać z Tobą.')).toBeVisible();
  await button(page, 'Nie').click();
  await page.context().setOffline(false);
  answerInvitation('48500000005', 2, true);
  await comeBack(page);
  await expect(button(page, 'Usuń: Kasia')).toBeVisible();
  leaveHouseholds('48500000005');
  await comeBack(page);
  await expect(button(page, 'Usuń: Kasia')).toBeHidden();
});

test('a number that comes without its calling code is a Polish one, also when an answer was lost', async ({
  page,
}) => {
  await signInAs(page, 'Anna');
  await openHousehold(page);
  await button(page, 'Zaproś bliską osobę').click();
  await page.getByLabel('Numer telefonu').fill('600100200');
  const guest = { HouseholdMemberId: 9, PhoneNr: '600100200' };
  const [anna] = customers.value;
  switchCall(GetGuests, { answer: { user: anna?.id, outputs: { InvitedGuestList: [guest] } } });
  switchCall(Household_RequestNewMemeber, { isLost: true });
  await button(page, 'Wyślij zaproszenie').click();
  await expect(button(page, 'Usuń: +48 600 100 200')).toBeVisible();
  await expect(page.getByText('Nie udało się')).toBeHidden();
});

test('an invitation is accepted once on the home screen, and leads into the household', async ({ page }) => {
  await openHome(page, 'Kasia');
  // Open invitations come with the customer's settings.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  switchCall(Household_MemberDecision, { delay: 200 });
  await button(page, 'Przyjmij').dblclick();
  await expect(page.getByText('Od teraz zbieracie razem.')).toBeVisible();
  await expect(heading(page, 'Zaproszenie do wspólnego zbierania')).toBeHidden();
  expect(inputsOf(Household_MemberDecision)).toEqual([{ HouseholdMemberId: 2, IsAccept: true }]);
  await openHousehold(page);
  await expect(page.getByRole('listitem').filter({ hasText: 'Ewa' })).toContainText('Właściciel');
  await expect(page.getByRole('listitem').filter({ hasText: 'Kasia' })).not.toContainText('Właściciel');
});

test('an invitation counts as accepted when only the answer was lost', async ({ page }) => {
  await openHome(page, 'Kasia');
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await page.route(`**/${Household_MemberDecision.path}`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, 'Przyjmij').click();
  await expect(heading(page, 'Zaproszenie do wspólnego zbierania')).toBeHidden();
  await expect(page.getByText('Nie udało się')).toBeHidden();
  await openHousehold(page);
  await expect(page.getByRole('listitem').filter({ hasText: 'Ewa' })).toContainText('Właściciel');
});

test('a member leaves only after a second thought', async ({ page }) => {
  await signInAs(page, 'Piotr');
  await openHousehold(page);
  await button(page, 'Przestań zbierać razem').click();
  await button(page, 'Wstecz').click();
  await button(page, 'Przestań zbierać razem').click();
  await button(page, 'Zostaję').click();
  await button(page, 'Przestań zbierać razem').click();
  switchCall(LeaveHousehold, { refusal: 'Spróbuj jutro.' });
  await button(page, 'Tak, odchodzę').click();
  await expect(page.getByText('Spróbuj jutro.')).toBeVisible();
  // Only the answer gets lost.
  switchCall(LeaveHousehold, { isLost: true });
  await button(page, 'Tak, odchodzę').click();
  await expect(heading(page, 'Zbierajcie razem')).toBeVisible();
  // The first attempt's outcome must not be taken for the second's.
  await expect(page.getByText('Spróbuj jutro.')).toBeHidden({ timeout: 1000 });
  expect(journal(LeaveHousehold)).toHaveLength(2);
});
