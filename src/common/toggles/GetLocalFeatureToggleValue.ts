import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { VQM_Common_MCW } from '../VQM_Common_MCW.ts';

/** Whether a part of the app is switched on. A toggle that the configuration does not name is off. */
export function GetLocalFeatureToggleValue(FeatureToggleKey: FeatureToggle): boolean {
  // `peek`, so that a page does not change while the shopper looks at it.
  const { FeatureToggleValuesList } = VQM_Common_MCW.FeatureToggleJSON.peek();
  return FeatureToggleValuesList.find(({ Key }) => Key === FeatureToggleKey)?.Value ?? false;
}
