import { test as base } from '@playwright/test';
import { preview } from 'vite';
import { backEndBesideTheApp } from '../scripts/backEndBesideTheApp.ts';
import { builtPages } from './buildPages.ts';

/** Serves one of the built pages, and the back end, until `use` has ended. */
export async function servePage(path: string, use: (address: string) => Promise<void>): Promise<void> {
  const server = await preview({
    appType: 'mpa',
    build: { outDir: builtPages() },
    plugins: [backEndBesideTheApp],
    preview: { port: 0, host: 'localhost' },
    logLevel: 'error',
  });
  await use(`${server.resolvedUrls?.local[0]}${path}`);
  await server.close();
}

/** Tests that open a page of their own at `address`. */
export const testOf = (path: string) =>
  base.extend<object, { address: string }>({
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from the pattern.
    address: [({}, use) => servePage(path, use), { scope: 'worker' }],
  });
