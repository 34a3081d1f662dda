import { useRef } from 'preact/hooks';
import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { VQM_Common_MCW } from '../VQM_Common_MCW.ts';
import { GetLocalFeatureToggleValue } from './GetLocalFeatureToggleValue.ts';

const hasConfiguration = () => VQM_Common_MCW.FeatureToggleJSON.value.FeatureToggleValuesList.length > 0;

/**
 * Whether a component's part of the app is switched on; undefined on a new phone before the first configuration.
 * Afterwards it does not change while the component stands.
 */
export function useFeatureToggle(FeatureToggleKey: FeatureToggle): boolean | undefined {
  const kept = useRef<boolean>(undefined);
  if (kept.current === undefined && hasConfiguration())
    kept.current = GetLocalFeatureToggleValue(FeatureToggleKey);
  return kept.current;
}
