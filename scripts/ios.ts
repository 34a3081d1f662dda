import { allowLinksAndPushes } from './native/ios/allowLinksAndPushes.ts';
import { declarePrivacy } from './native/ios/declarePrivacy.ts';
import { extendApp } from './native/ios/extendApp.ts';
import { giveReasons } from './native/ios/giveReasons.ts';
import { paint } from './native/ios/paint.ts';
import { pinKeys } from './native/ios/pinKeys.ts';
import { refuseFrames } from './native/ios/refuseFrames.ts';
import { addFile, addSetting, requireSystem } from './native/ios/xcodeProject.ts';
import { leastVersion } from './native/leastVersion.ts';
import { makeProject } from './native/makeProject.ts';

const { backEnd, hasServices, missing } = await makeProject('ios');
await requireSystem(await leastVersion('safari'));
await giveReasons();
await pinKeys(backEnd);
await allowLinksAndPushes(backEnd.hostname);
await declarePrivacy();
await extendApp();
await refuseFrames();
await paint();
if (hasServices) {
  await addFile('GoogleService-Info.plist');
  // They extend classes of the phone's own. The linker would leave that out, which ends the app at its start.
  await addSetting('OTHER_LDFLAGS', '$(inherited) -ObjC');
}

console.log(`
  The iOS project is ready in platforms/ios. The next run makes it anew: keep nothing of your own there.
  It works only on the machine that has made it, and compiling it needs a Mac with Xcode 26 or newer: run this command
  there, open platforms/ios/App/App.xcodeproj, and choose who signs it.
${missing}
  What a release has to put in stands in src/platform/README.md.
`);
