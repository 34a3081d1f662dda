import { useRef } from 'preact/hooks';
import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { VQM_Common_MCW } from '../VQM_Common_MCW.ts';
import { GetLocalFeatureToggleValue } from './GetLocalFeatureToggleValue.ts';

const hasConfiguration = () => VQM_Common_MCW.FeatureToggleJSON.value.FeatureToggleValuesList.length > 0;

/**
 * Whether a component's part of the app is switched on. On a new phone nobody knows before the first configuration;
 * afterwards the page keeps its form while the shopper is looking at it.
 */
export function useFeatureToggle(FeatureToggleKey: FeatureToggle): boolean | undefined {
  const kept = useRef<boolean>(undefined);
  if (kept.current === undefined && hasConfiguration())
    kept.current = GetLocalFeatureToggleValue(FeatureToggleKey);
  return kept.current;
}
