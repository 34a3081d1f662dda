import { trace } from '../../runtime/work/trace.ts';
import { VQM_Common_MCW } from '../VQM_Common_MCW.ts';
import { FeatureToggleJSONRec } from './featureToggleRecords.ts';

/** Takes a delivered configuration over whole. One that is empty or unreadable changes nothing. */
export function SetFeatureToggleConfigurations(FeatureToggleJSON: string): void {
  if (!FeatureToggleJSON) return;
  try {
    const configuration = FeatureToggleJSONRec.parse(JSON.parse(FeatureToggleJSON));
    if (configuration) VQM_Common_MCW.FeatureToggleJSON.value = configuration;
  } catch (failure) {
    trace('SetFeatureToggleConfigurations', 'the configuration is unreadable', failure);
  }
}
