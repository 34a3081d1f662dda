import { boolean, list, optional, text } from '../../runtime/fields.ts';
import { serverCall } from '../../runtime/serverCall.ts';
import { LocalPhoneCountryRec } from '../../store/content/LocalPhoneCountry.ts';

/** What the app needs before anybody has signed in: it is answered for nobody too. */
export const ServerDataSync_PhoneCountry = serverCall('Zivrana_Sync/ActionServerDataSync_PhoneCountry', {
  version: 'VnLM79AD8jDxwvCu1sX1EA',
  outputs: {
    LocalPhoneCountries: optional(list(LocalPhoneCountryRec)),
    IsOnlyLineOrMobil: boolean(),
    /** Whether the log of a sign-in is collected, and the version that is stamped on it. */
    CollectOnboardingActivity: boolean(true),
    SourceCodeVersion: text(),
    FeatureToggleJSON: text(),
    /** What a scanned code must look like. */
    RegexForBarcode: text(),
  },
});
