import { changeManifest } from './changeManifest.ts';

const forbidden = 'android:allowBackup="false"';

/** The stored card must not travel into somebody's backup. */
export const forbidBackups = () =>
  changeManifest((manifest) => manifest.replace('android:allowBackup="true"', forbidden), [forbidden]);
