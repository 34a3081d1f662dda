export const manifestPath = 'platforms/android/app/src/main/AndroidManifest.xml';

/** For attributes that say how the manifests of the app and of its libraries become one. */
export const tools = 'xmlns:tools="http://schemas.android.com/tools"';
