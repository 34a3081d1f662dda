import { globSync } from 'node:fs';
import { build } from 'vite';

export const outDir = 'node_modules/.journeys';

/** Builds the pages that journeys go through beside the app itself: the gallery, and the app's lower floors. */
export default async function buildPages(): Promise<void> {
  const input = ['device/gallery.html', ...globSync('e2e/pages/*.html')];
  // The app is one page: as its files are grouped, the code of all these pages would be in one, and run in each.
  const output = { codeSplitting: true };
  await build({
    build: { outDir, rolldownOptions: { input, output }, emptyOutDir: true },
    logLevel: 'error',
  });
}
