import { readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

const permissionsToRemove = ['com.google.android.gms.permission.AD_ID'];
const projectRoot = '';
const manifestPath = join(projectRoot, 'platforms/android/app/src/main/AndroidManifest.xml');

/** Changes the Android manifest. A failure is told and ends nothing: whoever packages the app sees it. */
export async function changeManifest(change: (manifest: string) => string): Promise<void> {
  try {
    await writeFile(manifestPath, change(await readFile(manifestPath, 'utf8')), 'utf8');
  } catch (failure) {
    console.error(failure);
  }
}

/** The app has no use for the advertising identifier, so it does not ask for it. */
export const remove_permissions = () =>
  changeManifest((manifest) =>
    permissionsToRemove.reduce(
      (text, permission) => text.replace(`<uses-permission android:name="${permission}" />`, ''),
      manifest,
    ),
  );

/** The stored card must not travel into somebody's backup. */
export const forbidBackups = () =>
  changeManifest((manifest) => manifest.replace('android:allowBackup="true"', 'android:allowBackup="false"'));
