import { SetFeatureToggleConfigurations } from '../../common/toggles/SetFeatureToggleConfigurations.ts';
import { VQM_Common_MCW } from '../../common/VQM_Common_MCW.ts';
import { SetCollectActivity } from '../../phoneData/activity/collectActivity.ts';
import { LocalPhoneCountryRec, SavePhoneCountry } from '../../phoneData/content/LocalPhoneCountry.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { serverCall } from '../../runtime/calls/serverCall.ts';
import { boolean, list, text } from '../../runtime/values/fields.ts';
import { syncUnit } from '../queue/syncUnit.ts';

/** What the app needs before the sign-in. The back end answers it without a session. */
export const ServerDataSync_PhoneCountry = serverCall('Zivrana_Sync/ActionServerDataSync_PhoneCountry', {
  outputs: {
    LocalPhoneCountries: list(LocalPhoneCountryRec),
    IsOnlyLineOrMobil: boolean(),
    /** Whether the log of a sign-in is collected, and the version that is stamped on it. */
    CollectOnboardingActivity: boolean(true),
    SourceCodeVersion: text(),
    FeatureToggleJSON: text(),
    /** A regular expression for the codes that the scanner takes. */
    RegexForBarcode: text(),
  },
});

/** Without a connection, the last answer still holds. */
export const OfflineDataSync_PhoneCountry = syncUnit({
  isForEverybody: true,
  ask: () => ServerDataSync_PhoneCountry(),
  async write(answer) {
    // Without countries nobody could sign in.
    if (answer.LocalPhoneCountries.length) await SavePhoneCountry(answer.LocalPhoneCountries);
    SetFeatureToggleConfigurations(answer.FeatureToggleJSON);
    VQM_Common_MCW.IsOnlyLineOrMobil.value = answer.IsOnlyLineOrMobil;
    SetCollectActivity(answer.CollectOnboardingActivity, answer.SourceCodeVersion);
    Zivrana.RegexForBarcodeCheck.value = answer.RegexForBarcode;
  },
});
