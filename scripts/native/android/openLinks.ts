import { change } from '../change.ts';
import { manifestPath } from './manifestPath.ts';

/** Addresses of the app's screens open the app, once the host itself says that they are the app's. */
export const openLinks = (host: string) =>
  change(manifestPath, [
    '        </activity>',
    `            <intent-filter android:autoVerify="true">
                <action android:name="android.intent.action.VIEW" />
                <category android:name="android.intent.category.DEFAULT" />
                <category android:name="android.intent.category.BROWSABLE" />
                <data android:scheme="https" android:host="${host}" android:pathPrefix="/Zivrana/" />
            </intent-filter>
        </activity>`,
  ]);
