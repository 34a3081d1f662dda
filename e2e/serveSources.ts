import type { TestInfo } from '@playwright/test';
import { createServer } from 'vite';
import { backEndBesideTheApp } from '../scripts/backEndBesideTheApp.ts';

/** Serves a page of the project from its sources, with the back end beside it, as long as it is used. */
export async function serveSources(
  path: string,
  { parallelIndex, workerIndex }: Pick<TestInfo, 'parallelIndex' | 'workerIndex'>,
  use: (address: string) => Promise<void>,
): Promise<void> {
  const server = await createServer({
    plugins: [backEndBesideTheApp],
    server: { port: 5500 + workerIndex },
    // Servers that share their prepared packages would make each other's pages load anew.
    cacheDir: `node_modules/.vite-journeys/${parallelIndex}`,
    optimizeDeps: { entries: path },
    logLevel: 'error',
  });
  await server.listen();
  await use(`${server.resolvedUrls?.local[0]}${path}`);
  await server.close();
}
