import { expect } from '@playwright/test';
import { testOf } from './servePage.ts';

const test = testOf('e2e/pages/module.html');

test('another module shows a block, and what its tap has stored is there after a reload', async ({
  page,
  address,
}) => {
  await page.clock.setFixedTime('2027-03-01T12:00:00+01:00');
  await page.goto(address);
  await page.getByText('Anna').click();
  await expect(page.getByRole('status')).toHaveText('1900-01-01T00:00:00, then 2027-03-01T12:00:00');
  await page.reload();
  await page.getByText('Anna').click();
  await expect(page.getByRole('status')).toHaveText('2027-03-01T12:00:00, then 2027-03-01T12:00:00');
});
