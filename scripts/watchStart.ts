import type { Page } from '@playwright/test';

const wanted = {
  code: '.card-code :is(img, canvas)',
  usable: '.welcome .btn-primary',
  app: '#Welcome .btn-primary',
  card: '#KXCard .card-code :is(img, canvas)',
};

type Moments = Record<keyof typeof wanted | 'longestTask' | 'tap', number>;
declare const moments: Partial<Moments>;

/** Notes in the page, from its first moment, when each thing stands there to be seen. */
function note(selectors: Record<string, string>): void {
  const noted: Record<string, number> = { longestTask: 0 };
  Object.assign(globalThis, { moments: noted });
  const look = () => {
    for (const [name, selector] of Object.entries(selectors))
      if (!noted[name] && document.querySelector(selector)?.checkVisibility({ visibilityProperty: true }))
        noted[name] = performance.now();
    requestAnimationFrame(look);
  };
  look();
  addEventListener('pointerdown', ({ timeStamp }) => Object.assign(noted, { tap: timeStamp }), true);
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries())
      if (startTime < (noted.code ?? Infinity))
        noted.longestTask = Math.max(noted.longestTask ?? 0, duration);
  }).observe({ type: 'longtask', buffered: true });
}

export const watchStart = (page: Page) => page.addInitScript(note, wanted);

/** In milliseconds since the page began to load. */
export async function momentOf(page: Page, name: keyof Moments): Promise<number> {
  await page.waitForFunction((key) => moments[key] !== undefined, name);
  return page.evaluate((key) => moments[key] ?? 0, name);
}

/** How long it takes from the tap on the card of the welcome section to the code in full light. */
export async function tapToCode(page: Page): Promise<number> {
  await page.evaluate(() => delete moments.card);
  await page.locator('#Welcome .card-face').click();
  return (await momentOf(page, 'card')) - (await momentOf(page, 'tap'));
}
