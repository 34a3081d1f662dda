import { changeManifest } from './changeManifest.ts';

/** What the app's page uses. Without these lines Android refuses it, and never asks the shopper. */
const permissions = ['CAMERA', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION'];

const lines = [
  ...permissions.map((name) => `<uses-permission android:name="android.permission.${name}" />`),
  // A phone without a camera can do everything else.
  '<uses-feature android:name="android.hardware.camera" android:required="false" />',
];

export const addPermissions = () =>
  changeManifest((manifest) => {
    const missing = lines.filter((line) => !manifest.includes(line));
    return manifest.replace('</manifest>', `${missing.map((line) => `    ${line}\n`).join('')}</manifest>`);
  }, lines);
