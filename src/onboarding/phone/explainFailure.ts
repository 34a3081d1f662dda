import { CommunicationException, UserException } from '../../runtime/work/exceptions.ts';
import { trace } from '../../runtime/work/trace.ts';
import { Way } from '../../runtime/work/Way.ts';

/** Turns refusals and lost connections into exceptions of the sign-in. Any other failure stays as it is. */
export function explainFailure(failure: unknown): { explained: unknown; isRefusal: boolean } {
  // A way that was thrown leads to a screen that explains the failure.
  if (failure instanceof Way) return { explained: failure, isRefusal: false };
  trace('PhoneRegistrationMain.NextOnClick', 'failed', failure);
  const isRefusal = failure instanceof UserException;
  if (!isRefusal && !(failure instanceof CommunicationException)) return { explained: failure, isRefusal };
  const name = isRefusal ? 'SMSRestriction' : 'CommunicationProblem';
  const explained = new UserException(`VQM_Onboarding_MCW.${name}`, failure.message, { cause: failure });
  return { explained, isRefusal };
}
