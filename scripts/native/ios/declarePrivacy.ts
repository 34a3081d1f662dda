import { writeFile } from 'node:fs/promises';
import { addToInfo, plistFile } from './plist.ts';
import { addFile } from './xcodeProject.ts';

/** The store refuses an app that does not say why it reads its own settings and the times of its own files. */
const used = {
  NSPrivacyAccessedAPICategoryUserDefaults: 'CA92.1',
  NSPrivacyAccessedAPICategoryFileTimestamp: 'C617.1',
};

export async function declarePrivacy(): Promise<void> {
  const NSPrivacyAccessedAPITypes = Object.entries(used).map(([kind, reason]) => ({
    NSPrivacyAccessedAPIType: kind,
    NSPrivacyAccessedAPITypeReasons: [reason],
  }));
  await writeFile(
    'platforms/ios/App/App/PrivacyInfo.xcprivacy',
    plistFile({ NSPrivacyTracking: false, NSPrivacyAccessedAPITypes }),
  );
  await addFile('PrivacyInfo.xcprivacy');
  // The app enciphers only with what the phone brings. Else the store would ask about it with each version.
  await addToInfo({ ITSAppUsesNonExemptEncryption: false });
}
