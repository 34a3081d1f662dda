import { existsSync } from 'node:fs';
import { addPermissions } from './addPermissions.ts';
import { forbidBackups } from './forbidBackups.ts';
import { pinCertificates } from './pinCertificates.ts';
import { remove_permissions } from './remove_permissions.ts';
import { step } from './step.ts';

step('vite', 'build');
if (!existsSync('platforms/android')) step('cap', 'add', 'android');
step('cap', 'sync', 'android');
await remove_permissions();
await addPermissions();
await forbidBackups();
await pinCertificates();

console.log(`
  The Android project is ready in platforms/android.
  Compiling it needs the Android tools (a JDK and the Android SDK), which are not part of this project:
  with them, run "./gradlew assembleDebug" there, or open the folder in Android Studio.

  The certificate pins in src/settings/pinning.json are examples. A release needs those of its own hosts.
`);
