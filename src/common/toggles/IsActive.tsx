import type { ComponentChildren } from 'preact';
import type { FeatureToggle } from '../../model/configuration/FeatureToggle.ts';
import { useFeatureToggle } from './useFeatureToggle.ts';

interface Inputs {
  FeatureToggleKey: FeatureToggle;
  Active?: ComponentChildren;
  Inactive?: ComponentChildren;
}

/** Draws one of two contents, as a feature toggle has it. */
export function IsActive({ FeatureToggleKey, Active, Inactive }: Inputs) {
  return <>{useFeatureToggle(FeatureToggleKey) ? Active : Inactive}</>;
}
