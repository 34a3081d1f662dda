import { globSync, mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { build } from 'vite';

/** Where the pages of this run are: those of another one, at the same time in the same folder, are elsewhere. */
export const builtPages = () => process.env.BUILT_PAGES ?? '';

/**
 * Builds the pages that journeys go through beside the app itself: the gallery, and the app's lower floors. The
 * answer takes them away again.
 */
export default async function buildPages(): Promise<() => void> {
  const outDir = mkdtempSync(join(tmpdir(), 'journeys-'));
  // The workers get it from here.
  process.env.BUILT_PAGES = outDir;
  const input = ['device/gallery.html', ...globSync('e2e/pages/*.html')];
  // The app is one page: as its files are grouped, the code of all these pages would be in one, and run in each.
  const output = { codeSplitting: true };
  await build({ build: { outDir, rolldownOptions: { input, output } }, logLevel: 'error' });
  return () => rmSync(outDir, { recursive: true });
}
