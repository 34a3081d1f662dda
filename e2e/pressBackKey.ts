import type { Page } from '@playwright/test';

/** The key that Android phones have. In a browser, `page.goBack()` is the same gesture. */
export const pressBackKey = (page: Page) =>
  page.evaluate(() => document.dispatchEvent(new Event('backbutton')));
