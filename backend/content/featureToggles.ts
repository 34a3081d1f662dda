import { FeatureToggleJSONRec } from '../../src/common/toggles/featureToggleRecords.ts';
import type { FeatureToggle } from '../../src/model/configuration/FeatureToggle.ts';
import { now } from '../../src/runtime/values/dateTime.ts';

const toggles: Record<FeatureToggle, boolean> = {
  LoayltyAction: true,
  Carousels: true,
  WatchLocation: false,
  SMS_Autofill: true,
  ExternalDeepLink: true,
  OmnibusNewEnabled: true,
  OneSizeOfAllCards: true,
  Household: true,
  ZivranaMobileLogo: false,
  VirtCard: false,
};

/** The toggles as a JSON text, which several calls deliver. */
export const featureToggles = (): string =>
  JSON.stringify(
    FeatureToggleJSONRec.toJson(
      FeatureToggleJSONRec({
        FeatureToggleValuesList: Object.entries(toggles).map(([Key, Value]) => ({ Key, Value })),
        SyncDateTime: now(),
        Validity: 3600,
        ModuleName: 'Zivrana',
      }),
    ),
  );
