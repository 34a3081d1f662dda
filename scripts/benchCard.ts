import type { Page } from '@playwright/test';
import { signInAs } from '../e2e/signInAs.ts';

/** Milliseconds since the page began to load, at the first frame in which the element is there to be seen. */
const shown = (page: Page, selector: string) =>
  page.evaluate(
    (wanted) =>
      new Promise<number>((resolve) => {
        const look = () => {
          const isShown = document.querySelector(wanted)?.checkVisibility({ visibilityProperty: true });
          if (isShown) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
    selector,
  );

const median = (values: number[]) => values.sort((one, other) => one - other)[values.length >> 1] ?? 0;

/** The way from the app's icon to the till, as often as it takes to trust the figures. */
export async function benchCard(page: Page, address: string): Promise<Record<string, number>> {
  await signInAs(page, 'Anna');
  await page.goto(address);
  await shown(page, '#Welcome .card-code canvas');
  await page.evaluate(() => navigator.serviceWorker.ready.then(() => undefined));
  // As in a shop with thick walls.
  await page.context().setOffline(true);
  const phone = await page.context().newCDPSession(page);
  await phone.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times = { usable: [] as number[], code: [] as number[], tap: [] as number[] };
  for (let start = 0; start < 5; start++) {
    await page.goto(address, { waitUntil: 'commit' });
    const [usable, code] = await Promise.all([
      shown(page, '#Welcome .btn-primary'),
      shown(page, '#Welcome .card-code :is(img, canvas)'),
    ]);
    times.usable.push(usable);
    times.code.push(code);
    // Drawn in idle time, long before a finger is there.
    await page.locator('#KXCard .card-code canvas').waitFor({ state: 'attached' });
    times.tap.push(await tapToCode(page));
  }
  return {
    'cold start, until it can be used': median(times.usable),
    'cold start, until the card’s code stands': median(times.code),
    'from the tap on the card to its code in full light': median(times.tap),
  };
}

async function tapToCode(page: Page): Promise<number> {
  const tapped = page.evaluate(
    () =>
      new Promise<number>((resolve) =>
        addEventListener('pointerdown', ({ timeStamp }) => resolve(timeStamp), { capture: true, once: true }),
      ),
  );
  const code = shown(page, '#KXCard .card-code :is(img, canvas)');
  await page.locator('#Welcome .card-face').click();
  return (await code) - (await tapped);
}
