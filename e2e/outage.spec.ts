import { expect, type Page } from '@playwright/test';
import { chooseStore } from './chooseStore.ts';
import { openHome } from './openHome.ts';
import { test } from './test.ts';

/** The start of the app asks for each kind of data once or twice. */
const fewRequests = 25;

const outages = [
  { name: 'refuses connections', fail: { abort: 'connectionrefused' } },
  { name: 'stands behind a gateway that has no answer', fail: { status: 504 } },
] as const;

const changes = [
  {
    what: 'the phone number at the till',
    async change(page: Page) {
      await page.getByRole('checkbox').click();
      await page.getByText('Nie udało się połączyć').waitFor();
      await page.getByRole('button', { name: 'Zamknij' }).click();
      await page.getByRole('checkbox').click();
    },
  },
  { what: 'a store', change: (page: Page) => chooseStore(page, 'Żory') },
];

for (const { name, fail } of outages)
  test(`a back end that ${name} is not asked again and again`, async ({ page }) => {
    await openHome(page);
    // Until then it asks for everything that is due.
    await page.goto('/Zivrana/PhoneNumberAuthorization', { waitUntil: 'networkidle' });
    await expect(page.getByRole('checkbox')).toBeVisible();
    let requests = 0;
    await page.route('**/screenservices/**', (route) => {
      requests++;
      return 'abort' in fail ? route.abort(fail.abort) : route.fulfill(fail);
    });
    for (const { what, change } of changes) {
      await change(page);
      requests = 0;
      await page.waitForTimeout(3_000);
      expect(requests, what).toBeLessThan(fewRequests);
    }
    await page.reload();
    requests = 0;
    await page.waitForTimeout(3_000);
    expect(requests, 'after a restart').toBeLessThan(fewRequests);
  });
