import { clientVariables, ofPhone } from '../runtime/values/clientVariables.ts';
import { boolean, text } from '../runtime/values/fields.ts';
import { FeatureToggleJSONRec } from './toggles/featureToggleRecords.ts';

/** The stored values of the common services. */
export const VQM_Common_MCW = clientVariables('VQM_Common_MCW', {
  /** The configuration that was delivered last. */
  FeatureToggleJSON: ofPhone(FeatureToggleJSONRec),
  /** The tag manager's containers. */
  GTMCode_Android: ofPhone(text('zivrana-android')),
  GTMCode_iOS: ofPhone(text('zivrana-ios')),
  IsOnlyLineOrMobil: ofPhone(boolean()),
  IsSvg: ofPhone(boolean()),
});
