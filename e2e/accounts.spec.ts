import { expect, type Page } from '@playwright/test';
import { journal } from '../backend/journal.ts';
import { switchCall } from '../backend/switches.ts';
import {
  AcceptTerms,
  AnswerInvitationOfExistingAccount,
  CreateNewUserAndAcceptTerms,
} from '../src/onboarding/accounts/accountCalls.ts';
import { codeSentTo } from '../test/codeSentTo.ts';
import { test } from './test.ts';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function typeCodeFor(page: Page, phoneNumber: string): Promise<void> {
  await page.goto('/');
  await button(page, 'Zaloguj się').click();
  await page.getByRole('textbox', { name: 'Numer telefonu' }).pressSequentially(phoneNumber.slice(2));
  await button(page, 'Dalej').click();
  await expect(page.getByRole('textbox', { name: 'Cyfra 1 z 6' })).toBeFocused();
  await page.keyboard.type(codeSentTo(phoneNumber));
}

async function acceptWhatIsRequired(page: Page): Promise<void> {
  await expect(button(page, 'AKCEPTUJĘ')).toBeDisabled();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  for (const consent of await page.getByRole('checkbox').and(page.locator('[required]')).all())
    await consent.check();
  await button(page, 'AKCEPTUJĘ').click();
}

test('a newcomer gets an account, and loses nothing on the way', async ({ page }) => {
  await typeCodeFor(page, '48500000101');
  await button(page, 'UTWÓRZ NOWĄ KARTĘ').click();
  await expect(heading(page, 'Twoje zgody')).toBeVisible();
  await acceptWhatIsRequired(page);

  await button(page, 'Dalej').click();
  await expect(page.getByRole('alert').getByText('Wpisz swoje imię.')).toBeVisible();
  await page.keyboard.type('Basia 2');
  await button(page, 'Wstecz').click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(2);
  await button(page, 'AKCEPTUJĘ').click();
  await expect(page.getByRole('textbox', { name: 'Imię' })).toHaveValue('Basia');
  await button(page, 'Dalej').click();

  await button(page, 'Wybierz sklep').click();
  await page.getByRole('searchbox').fill('Sopot');
  await page.getByRole('button', { name: /Sopot/ }).first().click();
  switchCall(CreateNewUserAndAcceptTerms, { status: 503 });
  await button(page, 'USTAW JAKO MÓJ SKLEP').click();
  await expect(button(page, 'Spróbuj ponownie')).toBeVisible();
});
