import { addPermissions } from './native/android/addPermissions.ts';
import { addSmsReader } from './native/android/addSmsReader.ts';
import { forbidBackups } from './native/android/forbidBackups.ts';
import { nameBuilds } from './native/android/nameBuilds.ts';
import { openLinks } from './native/android/openLinks.ts';
import { paint } from './native/android/paint.ts';
import { pinCertificates } from './native/android/pinCertificates.ts';
import { refuseOldWebViews } from './native/android/refuseOldWebViews.ts';
import { remove_permissions } from './native/android/remove_permissions.ts';
import { shareDocuments } from './native/android/shareDocuments.ts';
import { leastVersion } from './native/leastVersion.ts';
import { makeProject } from './native/makeProject.ts';

const { backEnd, hasServices, missing } = await makeProject('android');
await remove_permissions();
await addPermissions();
await forbidBackups();
await pinCertificates(backEnd);
await openLinks(backEnd.hostname);
await refuseOldWebViews(Number(await leastVersion('chrome')));
await addSmsReader();
await shareDocuments();
await paint();
if (hasServices) await nameBuilds();

console.log(`
  The Android project is ready in platforms/android. The next run makes it anew: keep nothing of your own there.
  Compiling it needs the Android tools (JDK 21 and the Android SDK), which are not part of this project:
  with them, run "./gradlew assembleDebug" there, or open the folder in Android Studio.
${missing}
  What a release has to put in stands in src/platform/README.md.
`);
