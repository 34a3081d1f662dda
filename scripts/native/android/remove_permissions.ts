import { readFile, writeFile } from 'node:fs/promises';
import { manifestPath } from './manifestPath.ts';

const permissionsToRemove = ['com.google.android.gms.permission.AD_ID'];

const withoutPermissions = (manifest: string) =>
  permissionsToRemove.reduce(
    (text, permission) => text.replace(`<uses-permission android:name="${permission}" />`, ''),
    manifest,
  );

/**
 * The app has no use for the advertising identifier, so it does not ask for it. A failure is told and ends
 * nothing: most versions of the native shell declare no such permission.
 */
export async function remove_permissions(): Promise<void> {
  try {
    await writeFile(manifestPath, withoutPermissions(await readFile(manifestPath, 'utf8')), 'utf8');
  } catch (failure) {
    console.error(failure);
  }
}
