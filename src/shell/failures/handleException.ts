import { ScreenErrorType } from '../../model/events/ScreenErrorType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { currentPlace, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import {
  CommunicationException,
  NotSignedInException,
  UserException,
} from '../../runtime/work/exceptions.ts';
import { FeedbackMessage_Type, say, showFeedback } from '../../runtime/work/feedback.ts';
import { background } from '../../runtime/work/run.ts';
import { trace } from '../../runtime/work/trace.ts';
import type { Way } from '../../runtime/work/Way.ts';
import { ErrorScreen } from '../../screens/shell.ts';
import { toSection } from '../toSection.ts';
import { Trace_LogError } from '../traceServices.ts';
import { isMarked } from './failureMarkers.ts';

const t = texts({
  'pl-PL': {
    general: 'Coś poszło nie tak. Spróbuj ponownie.',
    offline: 'Nie udało się, bo nie ma połączenia z internetem.',
    unanswered: 'Nie udało się połączyć. Spróbuj ponownie za chwilę.',
  },
  'en-001': {
    general: 'Something went wrong. Please try again.',
    offline: 'That did not work: there is no internet connection.',
    unanswered: 'We could not connect. Please try again in a moment.',
  },
});

/** The synchronisation wraps the failure that stopped a unit. */
const isCommunicationProblem = (failure: unknown) =>
  failure instanceof CommunicationException ||
  (failure as Error | undefined)?.cause instanceof CommunicationException ||
  (failure as Error | undefined)?.name === 'VQM_Onboarding_MCW.CommunicationProblem';

/**
 * Handles every failure that no other code has handled. A screen without anything to show gives way to the error
 * screen; any other stays, with all that was typed, and a message says what has failed.
 */
export function handleException(failure: unknown, isNeeded: boolean): Way | undefined {
  const { name, message } = failure instanceof Error ? failure : new Error(String(failure));
  trace(currentPlace.peek()?.screen.flow ?? 'start', message, name);
  if (failure instanceof NotSignedInException) {
    // The home section asks for a new sign-in.
    return toSection(isSignedIn() ? HomeSection.Home : HomeSection.Welcome);
  }
  const isCommunication = isCommunicationProblem(failure);
  const isRefusal = !isCommunication && failure instanceof UserException;
  if (!isRefusal) background('Trace_LogError', () => Trace_LogError(logText(isCommunication, name, message)));
  const isOwnText = isRefusal && !isMarked(message);
  if (!isNeeded && (isOwnText || !isRefusal))
    return say(textOf(isCommunication, isOwnText ? message : ''), FeedbackMessage_Type.Error);
  // The error screen has texts of its own, but for a refusal by the back end.
  if (isOwnText) showFeedback(message, FeedbackMessage_Type.Error);
  return toErrorScreen(isCommunication, message);
}

function textOf(isCommunication: boolean, refusal: string): string {
  if (isCommunication) return isOnline.value ? t.unanswered : t.offline;
  return refusal || t.general;
}

const logText = (isCommunication: boolean, name: string, message: string) =>
  isCommunication
    ? `[CommunicationException ${isOnline.value ? 'IsOnline' : 'Offline'}] ${message}`
    : `[${name}] ${message}`;

function toErrorScreen(isCommunication: boolean, ExceptionMessage: string): Way {
  // Without the inputs: anybody can write them into a link, and the back end gets to know them.
  Zivrana.PreviousURL.value = location.pathname;
  const { CloudDown, PutAppUnavailable } = ScreenErrorType;
  const kind = isOnline.value ? CloudDown : PutAppUnavailable;
  return to(ErrorScreen, {
    ...(isCommunication && { ScreenErrorTypeId: kind, ErrorType: kind }),
    ExceptionMessage,
  });
}
