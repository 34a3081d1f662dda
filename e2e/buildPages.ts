import { globSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';

/** The folder of this run's pages. Each run has one of its own, since several may run at the same time. */
export const builtPages = () => process.env.BUILT_PAGES ?? '';

/**
 * Builds the pages that journeys use beside the app itself: the gallery, and the pages that run only its lower layers.
 * Returns the function that deletes them.
 */
export default async function buildPages(): Promise<() => void> {
  const outDir = mkdtempSync(join(tmpdir(), 'journeys-'));
  // The workers read the folder from the environment.
  process.env.BUILT_PAGES = outDir;
  const input = ['device/gallery.html', ...globSync('e2e/pages/*.html')];
  // Without the app's own grouping of files, which would put the code of all these pages into one file.
  const output = { codeSplitting: true };
  await build({ build: { outDir, rolldownOptions: { input, output } }, logLevel: 'error' });
  return () => rmSync(outDir, { recursive: true });
}
