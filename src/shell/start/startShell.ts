/*
 * Connects the shell's handlers to the runtime: failures first, then log-out and lost sessions, a
 * second window, the life cycle and the return of the connection. Apart from setting the language
 * it mostly registers functions that run later, so it has to be called before the events it
 * listens for are announced.
 */
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOpenElsewhere } from '../../platform/sqlDatabase/openSqlDatabase.ts';
import { whenIdle } from '../../platform/whenIdle.ts';
import { handleLostSession } from '../../runtime/calls/session.ts';
import { loadView } from '../../runtime/navigation/screen.ts';
import { beginInLanguage } from '../../runtime/values/texts.ts';
import { handleFailures } from '../../runtime/work/failures.ts';
import { onLifeCycle } from '../../runtime/work/lifeCycle.ts';
import { background } from '../../runtime/work/run.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { handleLogOut } from '../../sync/logOutOnDemand.ts';
import { onComingOnline } from '../../sync/onComingOnline.ts';
import { handleException } from '../failures/handleException.ts';
import { finishDeletion } from '../leaving/DeleteAccount.ts';
import { endStraySession } from '../leaving/farewell.ts';
import { logOut } from '../leaving/logOut.ts';
import { openDeepLinks } from '../push/openDeepLinks.ts';
import { OnApplicationResume } from '../resume/OnApplicationResume.ts';
import { Trace_LogError } from '../traceServices.ts';
import { InitialApplicationAction, lookForHindrances } from './InitialApplicationAction.ts';
import { OnApplicationReady } from './OnApplicationReady.ts';
import { keepSafeCopies } from './safeCopies.ts';
import { takeOver } from './takeOver.ts';
import { tellBackEnd } from './tellBackEnd.ts';
import { tellWhenNothingLasts } from './tellWhenNothingLasts.ts';

/** Takes the app's events and failures over, before the first screen opens. */
export function startShell(): void {
  beginInLanguage(navigator.language);
  handleFailures({
    uncaught: handleException,
    // A task "take over" that fails with the message "gone" is logged as "[take over] gone"; a
    // failure without a message is written out itself.
    unnoticed: (failure, task) => void Trace_LogError(`[${task}] ${(failure as Error)?.message ?? failure}`),
  });
  handleLogOut(logOut);
  // Card and stored offers stay in reach: the home section asks the customer to sign in again.
  handleLostSession((successor) => {
    Zivrana.ForceRelogin.value = true;
    // Both tasks run in the background, so the handler does not wait for them. The deletion is
    // taken up with or without a successor.
    if (successor) background('end a stray session', endStraySession);
    background('finish a deletion', finishDeletion);
  });
  // takeOver ends by setting this value to false, which is told here too and must not start it
  // again.
  isOpenElsewhere.subscribe((isWaiting) => {
    if (isWaiting) background('take over', takeOver);
  });
  onLifeCycle('ready', OnApplicationReady);
  // restoreSafeCopies must have finished by then: copying writes an empty text for whatever the
  // page's storage lacks, and would overwrite the copies that were to be brought back.
  onLifeCycle('ready', keepSafeCopies);
  onLifeCycle('ready', tellWhenNothingLasts);
  // Without a connection it could not be fetched any more.
  onLifeCycle('loadComplete', () =>
    whenIdle(() => background('load ErrorScreen', () => loadView(ErrorScreen))),
  );
  onLifeCycle('loadComplete', InitialApplicationAction);
  onLifeCycle('loadComplete', openDeepLinks);
  onLifeCycle('resume', OnApplicationResume);
  // InitialApplicationAction returns at once without a connection, so these two make up for its
  // questions once there is one.
  onComingOnline(tellBackEnd);
  onComingOnline(lookForHindrances);
}
