import { GetLocalFeatureToggleValue } from '../common/toggles/GetLocalFeatureToggleValue.ts';
import type { FeatureToggle } from '../model/configuration/FeatureToggle.ts';
import { isOnline } from '../platform/network.ts';
import { type ValidityName, validities } from './queue/validities.ts';

/**
 * How data are doing that the phone has never had: they are on their way, or missing after a try. Undefined once they
 * have come, and when their part of the app is switched off.
 */
export function firstFetch(name: ValidityName, toggle?: FeatureToggle): 'awaited' | 'missing' | undefined {
  const { hasCome, hasFailed } = validities[name];
  if (hasCome) return undefined;
  if (toggle) {
    // The settings say what is switched on.
    if (firstFetch('SyncValidityCustomSettings') === 'awaited') return 'awaited';
    if (!GetLocalFeatureToggleValue(toggle)) return undefined;
  }
  return hasFailed || !isOnline.value ? 'missing' : 'awaited';
}
