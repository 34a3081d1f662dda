import { defineConfig, devices } from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/buildPages.ts',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // Where nobody watches. A journey that needs a second try is listed as flaky.
  retries: process.env.CI ? 2 : 0,
  reporter: 'dot',
  // Generous, since the machine may be busy with other things.
  timeout: 90_000,
  expect: { timeout: 15_000 },
  use: {
    ...devices['Pixel 7'],
    launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
    contextOptions: { reducedMotion: 'reduce' },
    locale: 'pl-PL',
    timezoneId: 'Europe/Warsaw',
    trace: 'retain-on-failure',
  },
  projects: [
    { name: 'chromium', testIgnore: 'e2e/webkit/**' },
    // These journeys open their own browser.
    { name: 'webkit', testMatch: 'e2e/webkit/*.spec.ts' },
  ],
});
