/*
 * Records the failure it is given as a customer event and shows the warning that fits.
 * `handleException` leads here with the failure's message, in which `Warning` looks for the back
 * end's markers before it falls back on the ids. `ErrorScreen` itself builds the ways to retry and
 * to open the card, and passes them down to whichever warning appears.
 */
import { useEffect } from 'preact/hooks';
import { logPageView } from '../../common/analytics/logTap.ts';
import { SaveEvent } from '../../common/analytics/SaveEvent.ts';
import { Layout_Zivrana } from '../../components/layouts/Layout_Zivrana.tsx';
import { Warning_GeneralBlock } from '../../components/warnings/Warning_GeneralBlock.tsx';
import { Warning_ReCaptcha } from '../../components/warnings/Warning_ReCaptcha.tsx';
import { Warning_Vuzire } from '../../components/warnings/Warning_Vuzire.tsx';
import { CustomerEventsType } from '../../model/events/CustomerEventsType.ts';
import { ErrorType } from '../../model/events/ErrorType.ts';
import { HomeSection } from '../../model/HomeSection.ts';
import { Zivrana } from '../../phoneData/Zivrana.ts';
import { isOnline } from '../../platform/network.ts';
import { isSignedIn } from '../../runtime/calls/session.ts';
import { useBackKey } from '../../runtime/navigation/backKey.ts';
import { back, to } from '../../runtime/navigation/navigation.ts';
import { texts } from '../../runtime/values/texts.ts';
import { FeedbackMessage_Type, say } from '../../runtime/work/feedback.ts';
import type { Onward } from '../../runtime/work/Way.ts';
import { VirtualizationCardOffline } from '../../screens/card.ts';
import { toSection } from '../toSection.ts';
import { codeOf, failureMarkers } from './failureMarkers.ts';

interface Inputs {
  ScreenErrorTypeId: string;
  ErrorTypeId: string;
  ErrorType: string;
  ExceptionMessage: string;
  PhoneNumber: string;
  BlockedMinutes: number;
}

const t = texts({
  'pl-PL': { offline: 'Nadal nie ma połączenia z internetem.' },
  'en-001': { offline: 'There is still no internet connection.' },
});

/** To the home section: the screen before would fail again without a connection, and lead back here. */
const goHome = () => toSection(HomeSection.Home, 'SlideFromLeft');

/** Says what is wrong, and offers another try and the loyalty card. */
export function ErrorScreen(inputs: Inputs) {
  const { ScreenErrorTypeId, ErrorTypeId, ErrorType } = inputs;
  useEffect(() => {
    // The first id that is not empty wins, from the most specific to the least. The effect depends
    // on all three, so a change of any of them is logged as another event.
    const Message = ScreenErrorTypeId || ErrorTypeId || ErrorType;
    SaveEvent({ CustomerEventTypeId: CustomerEventsType.errorScreen, Message });
    logPageView('ErrorScreen');
  }, [ScreenErrorTypeId, ErrorTypeId, ErrorType]);

  /** Back to where it failed, when the way there is open again. */
  const TryAgainEvent = () => {
    if (isOnline.value) {
      // `handleException` keeps the path of the failing screen here. It is reset before the
      // return, so that it does not outlast the retry.
      Zivrana.PreviousURL.value = '';
      return back();
    }
    // Leaves the screen in place, so the shopper can try again.
    return say(t.offline, FeedbackMessage_Type.Warning);
  };
  // The retry uses `back` even for a signed-in customer, since it has checked the connection
  // first. This way out has not, hence the detour.
  const goBack = isSignedIn() ? goHome : back;
  // The back key must take the same way as the button in the header, or it would return a
  // signed-in customer to the failing screen.
  useBackKey(goBack);
  return (
    <Layout_Zivrana EventHeaderLeft={goBack}>
      <Warning {...inputs} TryAgainEvent={TryAgainEvent} KXCardEvent={() => to(VirtualizationCardOffline)} />
    </Layout_Zivrana>
  );
}

interface Events {
  TryAgainEvent(): Onward;
  KXCardEvent(): Onward;
}

/** The back end marks the texts of the outside customer system and of the captcha check. */
function Warning({ ExceptionMessage, ErrorTypeId, ScreenErrorTypeId, ...inputs }: Inputs & Events) {
  const { TryAgainEvent, KXCardEvent } = inputs;
  // Common to all three warnings. `as const` keeps the heading as the literal "h1" instead of any
  // string.
  const ways = { heading: 'h1', TryAgainEvent, KXCardEvent, HideZivmora: !isSignedIn() } as const;
  // Tested first, so a text with both markers counts as a failure of the customer system. From
  // "[FCERR] E-1042", `codeOf` takes what follows the marker and finds "E-1042"; without a number
  // there, the code is undefined.
  if (ExceptionMessage.includes(failureMarkers.customerSystem))
    return <Warning_Vuzire ErrorTypeId={ErrorTypeId} ErrorMessageCode={codeOf(ExceptionMessage)} {...ways} />;
  if (ExceptionMessage.includes(failureMarkers.captcha)) return <Warning_ReCaptcha {...ways} />;
  // A blocked user outranks the id of the screen: with `BlockedUser` and `CloudDown` given, the
  // warning gets `BlockedUser`. With any other `ErrorTypeId` the screen's id goes first, if it is
  // not empty.
  return (
    <Warning_GeneralBlock
      ErrorTypeId={ErrorTypeId === ErrorType.BlockedUser ? ErrorTypeId : ScreenErrorTypeId || ErrorTypeId}
      BlokedMinutes={inputs.BlockedMinutes}
      PhoneNumber={inputs.PhoneNumber}
      {...ways}
    />
  );
}
