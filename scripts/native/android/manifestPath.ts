export const manifestPath = 'platforms/android/app/src/main/AndroidManifest.xml';
