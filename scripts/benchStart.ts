import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';
import { signInAs } from '../test/signInAs.ts';
import { serveBarePage } from './barePage.ts';
import { isStored, open, slowDown } from './slowPhone.ts';

const starts = 7;
const median = (values: number[]) => values.toSorted((one, other) => one - other)[values.length >> 1] ?? 0;

type Moments = Record<string, number>;
const medians = (all: Moments[]): Moments =>
  Object.fromEntries(
    Object.keys(all[0] ?? {}).map((name) => [name, median(all.map((one) => one[name] ?? 0))]),
  );

/** The first visit with a customer signed in. Gives the picture of the card's code. */
const visitApp = (profile: string, address: string) =>
  open(profile, address, async (page) => {
    await signInAs(page, 'Anna');
    await page.goto('/');
    await isStored(page);
    const code = page.locator('#KXCard .card-code canvas');
    return code.evaluate((canvas) => (canvas as HTMLCanvasElement).toDataURL());
  });

const visitBarePage = (profile: string, address: string) =>
  open(profile, address, async (page) => {
    await page.goto('/');
    await isStored(page);
  });

/** As in a shop with thick walls, on a phone that is not new. */
async function startAgain(page: Page): Promise<void> {
  await slowDown(page);
  await page.context().setOffline(true);
  await page.goto('/', { waitUntil: 'commit' });
}

const startApp = (profile: string, address: string) =>
  open(profile, address, async (page, watch) => {
    await startAgain(page);
    const app = await watch.momentOf('app');
    await setTimeout(2000);
    return {
      'later start, until the card’s code stands': await watch.momentOf('code'),
      'later start, until it can be used': await watch.momentOf('usable'),
      'later start, until all of the app is there': app,
      'later start, longest task before the code': await watch.momentOf('longestTask'),
      'from the tap on the card to its code, later': await watch.tapToCode(),
    };
  });

const tapAtOnce = (profile: string, address: string, first: 'code' | 'app') =>
  open(profile, address, async (page, watch) => {
    await startAgain(page);
    await watch.momentOf(first);
    return watch.tapToCode();
  });

const startBarePage = (profile: string, address: string) =>
  open(profile, address, async (page, watch) => {
    await startAgain(page);
    return { 'a bare page with nothing but the code': await watch.momentOf('code') };
  });

/** 1.6 Mbit/s */
const slowLine = { downloadThroughput: 200_000, latency: 150 };

/** On a phone that has never seen the page. */
const startFirst = (profile: string, address: string, awaited: 'code' | 'usable', line?: typeof slowLine) =>
  open(profile, address, async (page, watch) => {
    await slowDown(page, line);
    await page.goto('/', { waitUntil: 'commit' });
    return watch.momentOf(awaited);
  });

/** From the icon to the till: each start in a new process, with a bare page's in turn to compare with. */
export async function benchStart(address: string): Promise<Moments> {
  const folder = mkdtempSync(join(tmpdir(), 'starts-'));
  const profile = join(folder, 'later');
  const bare = await serveBarePage(await visitApp(profile, address));
  await visitBarePage(profile, bare.address);
  const all: Moments[] = [];
  for (let start = 0; start < starts; start++) {
    const newPhone = (name: string) => join(folder, `${name} ${start}`);
    all.push({
      ...(await startBarePage(profile, bare.address)),
      ...(await startApp(profile, address)),
      'from the tap on the card to its code, at once': await tapAtOnce(profile, address, 'code'),
      'from the tap on the card to its code, as the app comes': await tapAtOnce(profile, address, 'app'),
      'a bare page at its first visit': await startFirst(newPhone('bare'), bare.address, 'code'),
      'first start, until it can be used': await startFirst(newPhone('fast'), address, 'usable'),
      'first start on a slow line, until it can be used': await startFirst(
        newPhone('slow'),
        address,
        'usable',
        slowLine,
      ),
    });
  }
  bare.close();
  rmSync(folder, { recursive: true, force: true });
  return medians(all);
}
