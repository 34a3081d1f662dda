import { copyFile } from 'node:fs/promises';
import { change } from '../change.ts';

const code = 'platforms/android/app/src/main/java/com/zivrana/app';

/** Adds the app's own plugin, which reads the code from an SMS. */
export async function addSmsReader(): Promise<void> {
  await copyFile('scripts/native/android/SmsReaderPlugin.java', `${code}/SmsReaderPlugin.java`);
  await change(`${code}/MainActivity.java`, [
    '        super.onCreate(',
    '        registerPlugin(SmsReaderPlugin.class);\n        super.onCreate(',
  ]);
  await change('platforms/android/app/build.gradle', [
    "    implementation project(':capacitor-android')",
    `    implementation project(':capacitor-android')
    implementation "com.google.android.gms:play-services-auth-api-phone:18.1.0"`,
  ]);
}
