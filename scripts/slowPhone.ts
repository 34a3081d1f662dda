import { chromium, devices, type Page } from '@playwright/test';
import { findBrowser } from './findBrowser.ts';
import { StartWatch } from './watchStart.ts';

/** A tap on an icon starts a new process. So does this, with what the phone has kept from the last time. */
export async function open<T>(
  profile: string,
  baseURL: string,
  use: (page: Page, watch: StartWatch) => Promise<T>,
): Promise<T> {
  const phone = await chromium.launchPersistentContext(profile, {
    ...devices['Pixel 7'],
    executablePath: findBrowser(),
    baseURL,
  });
  const page = phone.pages()[0] ?? (await phone.newPage());
  const watch = await StartWatch.of(page);
  return use(page, watch).finally(() => phone.close());
}

export async function slowDown(
  page: Page,
  line?: { downloadThroughput: number; latency: number },
): Promise<void> {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  if (line)
    await session.send('Network.emulateNetworkConditions', { offline: false, uploadThroughput: -1, ...line });
}

export const isStored = (page: Page) =>
  page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
