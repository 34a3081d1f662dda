import { copyFile, writeFile } from 'node:fs/promises';
import { change } from '../change.ts';
import { addToInfo } from './plist.ts';

const app = 'platforms/ios/App/App';
const icon = 'scripts/native/ios/icon.png';

/** The icon, and the picture of the start: the icon's mark on the icon's ground. */
export async function paint(): Promise<void> {
  // The page is light at night, too: clock and battery would be white on yellow.
  await addToInfo({ UIUserInterfaceStyle: 'Light' });
  await copyFile(icon, `${app}/Assets.xcassets/AppIcon.appiconset/AppIcon-512@2x.png`);
  const splash = `${app}/Assets.xcassets/Splash.imageset`;
  await copyFile(icon, `${splash}/mark.png`);
  const images = [{ idiom: 'universal', filename: 'mark.png', scale: '3x' }];
  await writeFile(
    `${splash}/Contents.json`,
    JSON.stringify({ images, info: { version: 1, author: 'xcode' } }),
  );
  await change(
    `${app}/Base.lproj/LaunchScreen.storyboard`,
    ['contentMode="scaleAspectFill"', 'contentMode="center"'],
    [
      '<color key="backgroundColor" systemColor="systemBackgroundColor"/>',
      '<color key="backgroundColor" red="0.8902" green="0.0235" blue="0.0745" alpha="1" colorSpace="custom" customColorSpace="sRGB"/>',
    ],
  );
}
