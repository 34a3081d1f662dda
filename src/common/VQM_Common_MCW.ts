import { clientVariables, phones } from '../runtime/values/clientVariables.ts';
import { boolean, text } from '../runtime/values/fields.ts';
import { FeatureToggleJSONRec } from './toggles/featureToggleRecords.ts';

/** What the common services keep on the phone. */
export const VQM_Common_MCW = clientVariables('VQM_Common_MCW', {
  /** The configuration that was delivered last. */
  FeatureToggleJSON: phones(FeatureToggleJSONRec),
  /** The tag manager's containers. */
  GTMCode_Android: phones(text('zivrana-android')),
  GTMCode_iOS: phones(text('zivrana-ios')),
  IsOnlyLineOrMobil: phones(boolean()),
  IsSvg: phones(boolean()),
});
