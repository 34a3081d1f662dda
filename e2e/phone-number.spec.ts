import { expect } from '@playwright/test';
import { test } from './gallery.ts';

test('a phone number is typed, moved to another country, and pasted', async ({ page, show }) => {
  await show('Phone numbers');
  const number = page.getByRole('textbox', { name: 'Numer telefonu' }).first();
  const country = page.getByRole('combobox', { name: 'Kraj' }).first();
  const heard = page.locator('output').first();
  await expect(number).toBeFocused();
  await number.pressSequentially('601 234 567');
  await expect(heard).toHaveText('48 601234567 true');
  await country.selectOption({ label: 'Niemcy (+49)' });
  await expect(heard).toHaveText('49 601234567 false');
  const hint = page.getByText('Wpisz cały numer komórkowy z wybranego kraju.');
  await expect(hint).toBeVisible();
  await number.fill('00380 50 123-45-67');
  await expect(heard).toHaveText('380 501234567 true');
  await expect(hint).toBeHidden();
  await expect(number).toHaveValue('501234567');
  await expect(country).toHaveValue('UA');
});
