import { copyFile, rm } from 'node:fs/promises';
import { change } from '../change.ts';
import { manifestPath } from './manifestPath.ts';

const resources = 'platforms/android/app/src/main/res';

const icons = ['ic_launcher', 'ic_launcher_round'];

/** The icon of push messages. Android draws only its outline: that of the app's icon would be a disc. */
const signOfPushes = `<meta-data
            android:name="com.google.firebase.messaging.default_notification_icon"
            android:resource="@drawable/mark" />
        <meta-data
            android:name="com.google.firebase.messaging.default_notification_color"
            android:resource="@color/colorPrimary" />`;

/** The icon, the picture of the start and the phone's own dialogs in the chain's colours. */
export async function paint(): Promise<void> {
  await copyFile('scripts/native/android/mark.xml', `${resources}/drawable/mark.xml`);
  await copyFile('scripts/native/android/colours.xml', `${resources}/values/colors.xml`);
  await change(`${resources}/values/ic_launcher_background.xml`, ['#FFFFFF', '#E30613']);
  for (const icon of icons)
    await change(`${resources}/mipmap-anydpi-v26/${icon}.xml`, [
      '@mipmap/ic_launcher_foreground',
      '@drawable/mark',
    ]);
  // Android 7 knows no icons made of layers: it scales the largest picture.
  for (const size of ['mdpi', 'hdpi', 'xhdpi', 'xxhdpi'])
    await rm(`${resources}/mipmap-${size}`, { recursive: true });
  for (const icon of icons) await copyFile('public/icon-192.png', `${resources}/mipmap-xxxhdpi/${icon}.png`);
  await change(manifestPath, ['        <provider', `        ${signOfPushes}\n\n        <provider`]);
  await change(
    `${resources}/values/styles.xml`,
    [
      '<item name="android:background">@drawable/splash</item>',
      `<item name="windowSplashScreenBackground">@color/ic_launcher_background</item>
        <item name="windowSplashScreenAnimatedIcon">@drawable/mark</item>
        <item name="postSplashScreenTheme">@style/AppTheme.NoActionBar</item>`,
    ],
    // The page is light at night, too. Behind a dark bar, the dark signs in it could not be read.
    ['Theme.AppCompat.DayNight.NoActionBar', 'Theme.AppCompat.Light.NoActionBar'],
  );
}
