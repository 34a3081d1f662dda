import { openDeepLinks } from '../../notifications/push/openDeepLinks.ts';
import { handleFailures } from '../../runtime/failures.ts';
import { onLifeCycle } from '../../runtime/lifeCycle.ts';
import { handleException } from '../failures/handleException.ts';
import { OnApplicationResume } from '../resume/OnApplicationResume.ts';
import { Trace_LogError } from '../services/traceServices.ts';
import { InitialApplicationAction } from './InitialApplicationAction.ts';
import { OnApplicationReady } from './OnApplicationReady.ts';
import { keepSafeCopies } from './safeCopies.ts';

/** Takes the app's events and failures over, before the first screen opens. */
export function startShell(): void {
  handleFailures({
    uncaught: handleException,
    unnoticed: (failure, task) => void Trace_LogError(`[${task}] ${(failure as Error)?.message ?? failure}`),
  });
  onLifeCycle('ready', OnApplicationReady);
  onLifeCycle('ready', keepSafeCopies);
  onLifeCycle('loadComplete', InitialApplicationAction);
  onLifeCycle('loadComplete', openDeepLinks);
  onLifeCycle('resume', OnApplicationResume);
}
