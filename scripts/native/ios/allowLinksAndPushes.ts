import { writeFile } from 'node:fs/promises';
import { plistFile } from './plist.ts';
import { addSetting } from './xcodeProject.ts';

/** Addresses of the app's screens open the app, and the chain's messages reach it. */
export async function allowLinksAndPushes(host: string): Promise<void> {
  const allowed = {
    // A build for the store gets "production" here when it is signed.
    'aps-environment': 'development',
    'com.apple.developer.associated-domains': [`applinks:${host}`],
  };
  await writeFile('platforms/ios/App/App/App.entitlements', plistFile(allowed));
  await addSetting('CODE_SIGN_ENTITLEMENTS', 'App/App.entitlements');
}
