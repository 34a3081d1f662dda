import { VQM_Common_MCW } from '../../src/common/VQM_Common_MCW.ts';
import type { FeatureToggle } from '../../src/model/configuration/FeatureToggle.ts';

/** Switches these parts of the app on, and all others off. */
export function switchOn(...keys: FeatureToggle[]): void {
  VQM_Common_MCW.FeatureToggleJSON.value = {
    ...VQM_Common_MCW.FeatureToggleJSON.peek(),
    FeatureToggleValuesList: keys.map((Key) => ({ Key, Value: true })),
  };
}
