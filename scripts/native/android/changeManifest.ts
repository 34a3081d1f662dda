import { readFile, writeFile } from 'node:fs/promises';

export const manifestPath = 'platforms/android/app/src/main/AndroidManifest.xml';

/** Changes the Android manifest, and fails when it does not hold what the change was for. */
export async function changeManifest(
  change: (manifest: string) => string,
  wanted: readonly string[],
): Promise<void> {
  const manifest = change(await readFile(manifestPath, 'utf8'));
  const missing = wanted.filter((text) => !manifest.includes(text));
  if (missing.length) throw new Error(`${manifestPath} does not hold ${missing.join(', ')}`);
  await writeFile(manifestPath, manifest, 'utf8');
}
