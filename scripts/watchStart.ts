import { setTimeout } from 'node:timers/promises';
import type { Page } from '@playwright/test';

const wanted = {
  code: '.card-code :is(img, canvas)',
  usable: '.welcome .btn-primary',
  app: '#Welcome .btn-primary',
  card: '.virt-card .card-code :is(img, canvas)',
};

type Moment = keyof typeof wanted | 'longestTask' | 'tap';

/** Says in the page, from its first moment, when each thing stands there to be seen. */
function tell(selectors: Record<string, string>): void {
  const shown = new Map<string, number>();
  const log = (name: string, time: number) => console.debug(`moment ${name} ${time}`);
  const isSeen = (element: Element) => element.checkVisibility({ visibilityProperty: true });
  const look = () => {
    for (const [name, selector] of Object.entries(selectors))
      if (!Array.from(document.querySelectorAll(selector)).some(isSeen)) shown.delete(name);
      else if (!shown.has(name)) {
        shown.set(name, performance.now());
        log(name, performance.now());
      }
    requestAnimationFrame(look);
  };
  look();
  addEventListener('pointerdown', ({ timeStamp }) => log('tap', timeStamp), true);
  let longest = 0;
  // A quick start may have none.
  log('longestTask', longest);
  new PerformanceObserver((list) => {
    for (const { startTime, duration } of list.getEntries())
      if (startTime < (shown.get('code') ?? Infinity)) longest = Math.max(longest, duration);
    log('longestTask', longest);
  }).observe({ type: 'longtask', buffered: true });
}

/** The moments of a start. The page tells them itself: asking it would give it more to do just when it is busy. */
export class StartWatch {
  #page: Page;
  #told = new Map<string, number>();

  private constructor(page: Page) {
    this.#page = page;
    page.on('console', (message) => {
      const [, name, time] = /^moment (\w+) ([\d.]+)$/.exec(message.text()) ?? [];
      if (name) this.#told.set(name, Number(time));
    });
  }

  static async of(page: Page): Promise<StartWatch> {
    await page.addInitScript(tell, wanted);
    return new StartWatch(page);
  }

  /** In milliseconds since the page began to load. */
  async momentOf(name: Moment): Promise<number> {
    for (;;) {
      const time = this.#told.get(name);
      if (time !== undefined) return time;
      await setTimeout(5);
    }
  }

  /** How long it takes from a tap on the card, in the middle of the welcome section, to the code in full light. */
  async tapToCode(): Promise<number> {
    const { width, height } = this.#page.viewportSize() ?? { width: 0, height: 0 };
    this.#told.delete('card');
    await this.#page.mouse.click(width / 2, height / 2);
    return (await this.momentOf('card')) - (await this.momentOf('tap'));
  }
}
