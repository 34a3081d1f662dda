import { expect, type Page } from '@playwright/test';
import { holdCall } from '../backend/switches.ts';
import { CheckTechnicalBreak } from '../src/shell/resume/CheckTechnicalBreak.ts';
import { signInAs } from '../test/signInAs.ts';
import { openHome } from './openHome.ts';
import { test } from './test.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

test('a page that no tap has asked for waits until a dialog is closed', async ({ page }) => {
  await openHome(page);
  const answer = holdCall(CheckTechnicalBreak, {
    answer: { user: 0, outputs: { TechnicalBreak: true, TechnicalBreakMessage: 'Wracamy o 6:00' } },
  });
  await page.reload();
  await button(page, /^Cześć, Anna/).click();
  const wallet = page.getByRole('dialog');
  await expect(wallet).toBeVisible();
  const answered = page.waitForResponse(`**/${CheckTechnicalBreak.path}`);
  answer();
  await answered;
  await page.waitForTimeout(300);
  await expect(wallet).toBeVisible();
  await wallet.getByRole('button', { name: 'Zamknij' }).click();
  await expect(page.getByRole('heading', { name: 'Przerwa techniczna' })).toBeVisible();
});

test('going back without a connection shows the lists that were there before', async ({ page, context }) => {
  await signInAs(page, 'Anna');
  await page.goto('/Zivrana/FAQCategoryList?BackDestinatnion=Help');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  await button(page, 'Karta i konto').click();
  await expect(page).toHaveURL(/FAQTopicList/);
  await expect(button(page, 'Karta i konto')).toBeHidden();
  const question = page.getByRole('main').getByRole('listitem').first();
  await expect(question).toBeVisible();
  const text = await question.innerText();
  await question.getByRole('button').click();
  await expect(page.getByRole('article')).toBeVisible();
  await context.setOffline(true);
  await button(page, 'Wstecz').click();
  await expect(question).toHaveText(text);
  await button(page, 'Wstecz').click();
  await expect(button(page, 'Karta i konto')).toBeVisible();
});

test('the later of two quick taps holds, however long the browser takes to go back', async ({ page }) => {
  await page.addInitScript(() => {
    const go = history.go.bind(history);
    history.go = (steps) => void setTimeout(go, 200, steps);
  });
  await openHome(page);
  const strip = page.getByRole('region', { name: 'Może Cię zainteresować' });
  for (const [first, later, title] of [
    ['Wstecz', 'Start', 'Start – Zivrana'],
    ['Start', 'Wstecz', 'Może Cię zainteresować – Zivrana'],
  ] as const) {
    await strip.getByRole('button', { name: 'wszystkie' }).click();
    await page.getByRole('main').getByRole('listitem').first().getByRole('button').first().click();
    await expect(page.getByRole('heading', { name: 'Szczegóły' })).toBeVisible();
    // Without waiting until the page stands still, as a click does.
    await button(page, first).dispatchEvent('click');
    await page.waitForTimeout(100);
    await button(page, later).dispatchEvent('click');
    await expect(page).toHaveTitle(title);
  }
});
