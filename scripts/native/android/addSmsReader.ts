import { copyFile } from 'node:fs/promises';
import { change } from '../change.ts';

const code = 'platforms/android/app/src/main/java/com/zivrana/app';

/** Adds the app's own plugin, which reads the code from an SMS. */
export async function addSmsReader(): Promise<void> {
  for (const file of ['SmsReaderPlugin.java', 'MainActivity.java'])
    await copyFile(`scripts/native/android/${file}`, `${code}/${file}`);
  await change('platforms/android/app/build.gradle', [
    "    implementation project(':capacitor-android')",
    `    implementation project(':capacitor-android')
    implementation "com.google.android.gms:play-services-auth-api-phone:18.1.0"`,
  ]);
}
