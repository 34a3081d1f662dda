import { globSync } from 'node:fs';
import { build } from 'vite';

export const outDir = 'node_modules/.journeys';

/** Builds the pages that journeys go through beside the app itself: the gallery, and the app's lower floors. */
export default async function buildPages(): Promise<void> {
  const input = ['device/gallery.html', ...globSync('e2e/pages/*.html')];
  await build({ build: { outDir, rolldownOptions: { input }, emptyOutDir: true }, logLevel: 'error' });
}
