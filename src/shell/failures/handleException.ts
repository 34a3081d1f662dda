import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { isOnline } from '../../platform/network.ts';
import { currentAddress, currentPlace, navigate } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import {
  CommunicationException,
  NotSignedInException,
  UserException,
} from '../../runtime/work/exceptions.ts';
import { background } from '../../runtime/work/failures.ts';
import { FeedbackMessage_Type, showFeedback } from '../../runtime/work/feedback.ts';
import { trace } from '../../runtime/work/trace.ts';
import { Home2 } from '../../screens/home.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { Zivrana } from '../../store/Zivrana.ts';
import { Trace_LogError } from '../traceServices.ts';

const t = texts({
  'pl-PL': { general: 'Coś poszło nie tak. Spróbuj ponownie.' },
  'en-001': { general: 'Something went wrong. Please try again.' },
});

/** Marks of the back end's texts about the outside customer system and the captcha. */
const markers = ['[FCERR]', '[RC]'];

/** The synchronisation wraps what stopped a unit. */
const isCommunicationProblem = (failure: unknown) =>
  failure instanceof CommunicationException ||
  (failure as Error | undefined)?.cause instanceof CommunicationException ||
  (failure as Error | undefined)?.name === 'VQM_Onboarding_MCW.CommunicationProblem';

/** Where every failure ends that a screen did not handle itself. */
export function handleException(failure: unknown): void {
  const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
  trace(currentPlace.peek()?.screen.flow ?? 'start', message, name);
  background('handleException', async () => {
    if (isCommunicationProblem(failure)) await showCommunicationFailure(message);
    else if (failure instanceof NotSignedInException)
      await navigate(Home2, { ShowSectionNumber: HomeSection.Welcome });
    else if (failure instanceof UserException) await showRefusal(message);
    else {
      showFeedback(t.general, FeedbackMessage_Type.Error);
      await Trace_LogError(`[${name}] ${message}`);
    }
  });
}

async function showRefusal(message: string): Promise<void> {
  if (markers.some((marker) => message.includes(marker)))
    await navigate(ErrorScreen, { ExceptionMessage: message });
  else showFeedback(message || t.general, FeedbackMessage_Type.Error);
}

let isShowing = false;

async function showCommunicationFailure(message: string): Promise<void> {
  // A screen asks for several things at once: the first failure speaks for all of them.
  if (isShowing || currentPlace.peek()?.screen.name === ErrorScreen.name) return;
  isShowing = true;
  try {
    Zivrana.PreviousURL.value = currentAddress();
    const isUp = isOnline.value;
    await Trace_LogError(`[CommunicationException ${isUp ? 'IsOnline' : 'Offline'}] ${message}`);
    const ScreenErrorTypeId = isUp ? ScreenErrorType.CloudDown : ScreenErrorType.PutAppUnavailable;
    await navigate(ErrorScreen, {
      ScreenErrorTypeId,
      ErrorType: ScreenErrorTypeId,
      ExceptionMessage: message,
    });
  } finally {
    isShowing = false;
  }
}
