import { change } from '../change.ts';
import { manifestPath, tools } from './manifestPath.ts';

/**
 * The permissions that the app's page needs. Without them Android refuses what it asks for, and never asks the
 * shopper. Without the last one the page does not notice that the connection is gone.
 */
const permissions = ['CAMERA', 'ACCESS_COARSE_LOCATION', 'ACCESS_FINE_LOCATION', 'ACCESS_NETWORK_STATE'];

/** What plugins ask for on their own, to follow people from one app to the next. */
const refused = [
  'com.google.android.gms.permission.AD_ID',
  'android.permission.ACCESS_ADSERVICES_AD_ID',
  'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
];

const lines = [
  ...permissions.map((name) => `<uses-permission android:name="android.permission.${name}" />`),
  ...refused.map((name) => `<uses-permission ${tools} android:name="${name}" tools:node="remove" />`),
  // A phone without a camera can do everything else.
  '<uses-feature android:name="android.hardware.camera" android:required="false" />',
];

export const addPermissions = () =>
  change(manifestPath, ['</manifest>', `${lines.map((line) => `    ${line}\n`).join('')}</manifest>`]);
