import { test as base, type Page } from '@playwright/test';
import type { SimulatedPhone } from '../src/platform/facility.ts';
import { servePage } from './servePage.ts';

type Locale = 'pl-PL' | 'en-001';

interface GalleryFixtures {
  /** Opens one of the gallery's rooms. */
  show(room: string, locale?: Locale): Promise<void>;
}

/** Journeys through the gallery of blocks. */
export const test = base.extend<GalleryFixtures, { gallery: string }>({
  gallery: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from the pattern.
    ({}, use) => servePage('device/gallery.html', use),
    { scope: 'worker' },
  ],
  show: async ({ page, gallery }, use) => {
    await use(async (room, locale = 'pl-PL') => {
      await page.goto(`${gallery}?${new URLSearchParams({ show: room, locale })}`);
      await page.locator('main').waitFor();
    });
  },
});

/** Gives the next page a phone whose facilities record what they are asked, in `told`. */
export const addPhone = (page: Page) =>
  page.addInitScript(() => {
    const told: unknown[] = [];
    const listeners = new Set<(message: unknown) => void>();
    const facilities: SimulatedPhone['facilities'] = {
      AnalyticsCollector: {
        logEvent: async (name: string, details: object) => void told.push({ name, ...details }),
      },
      PushMessaging: {
        listen: (listener: (message: unknown) => void) => {
          listeners.add(listener);
          return () => listeners.delete(listener);
        },
      },
    };
    const receivePush = (message: unknown) => {
      for (const listener of listeners) listener(message);
    };
    Object.assign(globalThis, { simulatedPhone: { facilities }, told, receivePush });
  });
