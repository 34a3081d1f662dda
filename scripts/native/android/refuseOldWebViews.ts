import { copyFile, readFile, writeFile } from 'node:fs/promises';
import type { CapacitorConfig } from '@capacitor/cli';

const assets = 'platforms/android/app/src/main/assets';
const page = 'oldWebView.html';

/**
 * Where the phone's WebView is too old for the app's page, another one says so, and where to update it:
 * `MainActivity` opens it. The shell's own `errorPath` would open it after any other failure, too.
 */
export async function refuseOldWebViews(minWebViewVersion: number): Promise<void> {
  await copyFile(`scripts/native/android/${page}`, `${assets}/public/${page}`);
  const file = `${assets}/capacitor.config.json`;
  const config: CapacitorConfig = JSON.parse(await readFile(file, 'utf8'));
  config.android = { ...config.android, minWebViewVersion };
  await writeFile(file, JSON.stringify(config, null, '\t'));
}
