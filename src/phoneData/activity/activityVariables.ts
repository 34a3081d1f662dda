import { clientVariables, ofCustomer, ofPhone, running } from '../../runtime/values/clientVariables.ts';
import { boolean, integer, text } from '../../runtime/values/fields.ts';

export const activityVariables = clientVariables('VQM_LocalStorage_MCS', {
  /** The highest step that the current attempt to sign in has reached. */
  CustomerActivityStep: ofCustomer(integer()),
  /** False once an entry has come from below that step. */
  ActivityStepIsValid: ofCustomer(boolean(true)),
  IsFlushing: running(),
  /** The back end's switch for collecting the log. */
  CollectActivity: ofPhone(boolean(true)),
  SourceCodeVersion: ofPhone(text()),
  ActivityOnBoradingGuid: ofPhone(text()),
});
