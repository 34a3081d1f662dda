import { expect, type Locator } from '@playwright/test';
import { signInAs } from '../test/signInAs.ts';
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
  for (const key of ['ArrowLeft', 'ArrowLeft']) await press(key);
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

  const offer = button('Woda niegazowana, 1,5 l').first();
  await tabTo(offer);
  await expect(offer).toBeInViewport({ ratio: 1 });
  await press('Enter');
  await expect(page.getByRole('heading', { name: 'Szczegóły' })).toBeFocused();
  await tabTo(button('Wstecz'));
  await press('Enter');
  await expect(offer).toBeFocused();
  await expect(offer).toBeInViewport({ ratio: 1 });
});
