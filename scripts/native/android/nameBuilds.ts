import { appendFile } from 'node:fs/promises';
import { change } from '../change.ts';

/** The crash reporter ends an app whose build has no number of its own. */
export async function nameBuilds(): Promise<void> {
  const services = "classpath 'com.google.gms:google-services:";
  await change('platforms/android/build.gradle', [
    services,
    `classpath 'com.google.firebase:firebase-crashlytics-gradle:3.0.6'\n        ${services}`,
  ]);
  // At the end: where the project applies the services, it only notes what fails.
  await appendFile(
    'platforms/android/app/build.gradle',
    "\napply plugin: 'com.google.firebase.crashlytics'\n",
  );
}
