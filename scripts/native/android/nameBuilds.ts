import { change } from '../change.ts';

/** The crash reporter ends an app whose build has no number of its own. */
export async function nameBuilds(): Promise<void> {
  const services = "classpath 'com.google.gms:google-services:";
  await change('platforms/android/build.gradle', [
    services,
    `classpath 'com.google.firebase:firebase-crashlytics-gradle:3.0.6'\n        ${services}`,
  ]);
  const applied = "apply plugin: 'com.google.gms.google-services'";
  await change('platforms/android/app/build.gradle', [
    applied,
    `${applied}\n        apply plugin: 'com.google.firebase.crashlytics'`,
  ]);
}
